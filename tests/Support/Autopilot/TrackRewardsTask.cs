using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Metagame.Features.Districts;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Header;
using Skyline.Ui.Progression.Screen;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Collects what both tracks hold whenever their screen is open.</summary>
internal sealed class TrackRewardsTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue =>
        game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(DistrictProgressionViewMediator) && Rewarding is not null;

    private DistrictProgression? Rewarding => game.Service<IDistrictProgressionProvider>().GetAllProgressions()
        .FirstOrDefault(static track => track is { IsUnlocked: true, CanCollectCurrentReward: true });

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.8f);
        var scenes = Runtime.Current.Scenes;
        if (Rewarding is not { } track || scenes.Find<DistrictProgressionView>()?.ViewModel is not { } screen)
        {
            yield break;
        }

        yield return Mouse.Click(screen.SelectedDistrictId.Value == track.DistrictId
            ? screen.RewardsViewModel.Items[track.CurrentRewardLevel - 1].ViewTransform.Value!
            : scenes.FindAll<DistrictProgressionHeaderButtonView>().Single(tab => tab.ViewModel.DistrictId.Value == track.DistrictId));
    }
}
