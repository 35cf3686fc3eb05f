using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Offers.Trials;
using Skyline.Ui.Rewards.Ads;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Closes the previews of heroes and skills, and accepts or declines their trials.</summary>
internal sealed class OffersTask(GameDriver game, bool acceptsTrials = false) : IAutopilotTask
{
    private static readonly string[] Trials = [nameof(TrySkillViewMediator), nameof(TryPromoCharacterViewMediator)];
    private static readonly string[] Offers =
    [
        nameof(PromoCharacterOfferViewMediator), nameof(StarterPackOfferHyperCasualViewMediator), nameof(OneTimeOfferViewMediator),
        .. Trials,
    ];

    /// <summary>An accepted trial has closed under its bulletin, and its name stays the current one until another window opens.</summary>
    public bool IsDue => IsWatching || (Offers.Contains(Window) && (!Trials.Contains(Window) || WatchButton is not null));

    /// <summary>The bulletin stops the time; to look for it in every frame would take longer than the frame itself.</summary>
    private static bool IsWatching => Runtime.Current.Clock.TimeScale == 0f && Runtime.Current.Scenes.Find<BulletinView>() is not null;

    private static Button? WatchButton =>
        Runtime.Current.Scenes.Find<TryPromoCharacterView>()?.WatchButton ?? Runtime.Current.Scenes.Find<TrySkillView>()?.WatchButton;

    private string? Window => game.Service<IViewInfoProvider>().GetCurrentViewName();

    public IEnumerator Play()
    {
        // Any button would leave the bulletin, and with it the trial.
        yield return Wait.Until(static () => !IsWatching);
        yield return Wait.RealSeconds(0.3f);
        if (!acceptsTrials || !Trials.Contains(Window))
        {
            yield return GamepadBot.Tap(PadButton.East);
            yield break;
        }

        // The stick, still held from the fight, may have moved the focus to the refusal.
        if (WatchButton is { } watch)
        {
            watch.Focus();
            yield return GamepadBot.Tap(PadButton.South);
        }
    }
}
