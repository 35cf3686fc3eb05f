using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Districts;

namespace Skyline.Ui.Progression.Header;

/// <summary>Keeps a tab for every district in step with its progression.</summary>
public sealed class DistrictHeaderPresenter(
    IDistrictProgressionProvider progressionProvider, IAssetDatabase assets, ITutorialService tutorialService)
{
    public event Action<DistrictId>? Clicked;

    /// <summary>Raised when a tab's unlock animation no longer needs the input locked.</summary>
    public event Action? InputReleased;

    public void Refresh(DistrictProgressionHeaderButtonsViewModel header, DistrictId shownDistrictId)
    {
        foreach (var progression in progressionProvider.GetAllProgressions())
        {
            var info = progression.DistrictInfo;
            var button = header.Items.FirstOrDefault(item => item.DistrictId.Value == info.Id) ?? AddButton(header, info);
            button.State.Value =
                !progression.IsUnlocked ? DistrictProgressionHeaderButtonState.Disabled
                : info.Id == shownDistrictId ? DistrictProgressionHeaderButtonState.Active
                : DistrictProgressionHeaderButtonState.Enabled;
            button.IsRewardAvailable.Value = progression.CanCollectCurrentReward;
            button.Icon.Value = assets.GetSprite(progression.IsUnlocked ? info.ActiveIconId : info.DisableIconId);
            button.SetScale.Execute(button.State.Value == DistrictProgressionHeaderButtonState.Active);
        }

        header.MoveEmptyElementToEnd.Execute();
    }

    private DistrictProgressionHeaderButtonViewModel AddButton(DistrictProgressionHeaderButtonsViewModel header, IDistrictInfo info)
    {
        var button = new DistrictProgressionHeaderButtonViewModel();
        button.DistrictId.Value = info.Id;
        button.Glow.Value = assets.GetSprite(info.GlowIconId);
        button.Title.Value = info.LocalizedNameKey;
        button.Click.AddListener(districtId => Clicked?.Invoke(districtId));
        button.UnlockInput.AddListener(() => InputReleased?.Invoke());
        button.UnlockDistrictAnimationCompleted.AddListener(StartUnlockTutorial);
        header.Items.Add(button);
        return button;
    }

    private void StartUnlockTutorial(DistrictId districtId)
    {
        if (districtId == DistrictId.Chinatown)
        {
            tutorialService.AddEvent(TutorialEventId.StartChinatownProgressionTutorial);
        }
    }
}
