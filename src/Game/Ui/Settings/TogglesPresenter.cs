/*
 * Turns presses of the three switches into changes of music, sound and vibration, and shows the
 * resulting state. Bind adds the listeners and keeps the view model, so it must run before
 * Refresh, which copies the actual states into the switches.
 */
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Services.Audio;
using Skyline.Services.Reporting;
using Skyline.Utilities.Haptics;

namespace Skyline.Ui.Settings;

/// <summary>Connects the music, sounds and vibration switches to what they switch.</summary>
public sealed class TogglesPresenter(MusicManager music, SoundsManager sounds, IGameFeaturesConfiguration gameFeatures)
{
    private SettingsPopupViewModel _viewModel = null!;

    public void Bind(SettingsPopupViewModel viewModel)
    {
        _viewModel = viewModel;
        viewModel.MusicToggle.Click.AddListener(
            () => Analytics.MusicToggledEvent(Toggle(viewModel.MusicToggle, music, gameFeatures.MusicAvailability)));
        viewModel.SoundsToggle.Click.AddListener(
            () => Analytics.SoundToggledEvent(Toggle(viewModel.SoundsToggle, sounds, gameFeatures.SoundAvailability)));
        // Assigns from right to left: the global vibration flag flips first, then the switch shows
        // the new value. No availability is checked here.
        viewModel.VibroToggle.Click.AddListener(
            () => viewModel.VibroToggle.IsEnable.Value = HapticPlayback.Enabled = !HapticPlayback.Enabled);
    }

    /// <summary>
    /// Also undoes the look of an unavailable switch that was pressed during an earlier opening.
    /// </summary>
    public void Refresh()
    {
        _viewModel.MusicToggle.IsEnable.Value = music.Enabled;
        _viewModel.SoundsToggle.IsEnable.Value = sounds.Enabled;
        _viewModel.VibroToggle.IsEnable.Value = HapticPlayback.Enabled;
    }

    /// <summary>Returns the state that is shown. An unavailable switch only changes its look.</summary>
    private static bool Toggle(SettingsToggleViewModel toggle, IAudioManager audio, bool isAvailable)
    {
        if (isAvailable)
        {
            audio.Enabled = !audio.Enabled;
        }

        // An unavailable switch that shows true turns to false while audio.Enabled keeps its
        // value.
        return toggle.IsEnable.Value = isAvailable ? audio.Enabled : !toggle.IsEnable.Value;
    }
}
