namespace Skyline.Showroom.Gallery;

/// <summary>The screen of sample sliders and toggles.</summary>
internal sealed class SettingsViewModel : PageViewModel;
