namespace Skyline.Content.Windows.Gallery;

/// <summary>The screen of sliders and switches, which set nothing.</summary>
internal sealed class SettingsViewModel : PageViewModel;
