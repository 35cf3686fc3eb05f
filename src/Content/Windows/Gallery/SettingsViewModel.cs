namespace Skyline.Content.Windows.Gallery;

/// <summary>The screen of sample sliders and toggles.</summary>
internal sealed class SettingsViewModel : PageViewModel;
