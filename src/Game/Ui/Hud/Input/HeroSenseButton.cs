using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Utilities.Haptics;
using Skyline.World.HeroSense;

namespace Skyline.Ui.Hud.Input;

/// <summary>Connects the HUD's hero-sense button to one hero's detector.</summary>
internal sealed class HeroSenseButton : IDisposable
{
    private readonly InputPopupViewModel _viewModel;
    private readonly IUnitEventBus _events;
    private readonly HeroSenseDetector _detector;
    private readonly IHeroSenseConfiguration _configuration;

    public HeroSenseButton(InputPopupViewModel viewModel, IUnit hero, IHeroSenseConfiguration configuration)
    {
        _viewModel = viewModel;
        _events = hero.Events;
        _configuration = configuration;
        _detector = hero.Body.Transform!.GetInChildren<HeroSenseDetector>(includeInactive: true)!;
        _events.Subscribe<HighlightLaunchResponseSignal>(Refresh);
        viewModel.OnHeroSenseButtonClick.AddListener(_detector.HighlightObjectsOfInterest);
        viewModel.PlayHaptic.AddListener(PlayHaptic);
        viewModel.ShowHeroSenseButton.Execute();

        // The detector goes on sensing while the HUD is hidden.
        Refresh();
    }

    public void Dispose()
    {
        _events.Unsubscribe<HighlightLaunchResponseSignal>(Refresh);
        _viewModel.OnHeroSenseButtonClick.RemoveListener(_detector.HighlightObjectsOfInterest);
        _viewModel.PlayHaptic.RemoveListener(PlayHaptic);
    }

    private void Refresh()
    {
        _viewModel.FindObjectOfInterest.Execute(_detector.IsHighlightedButtonActive);
        _viewModel.PlayHeroSenseButtonAnimation.Execute(_detector.IsButtonPulsing);
    }

    private void PlayHaptic()
    {
        if (_configuration.IsVibrationEnabled)
        {
            HapticPlayback.Play((HapticPreset)_configuration.HapticPresetType);
        }
    }
}
