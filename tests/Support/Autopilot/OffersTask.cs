using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Offers.Previews;
using Skyline.Ui.Offers.Trials;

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

    public bool IsDue => Offers.Contains(Window);

    private string? Window => game.Service<IViewInfoProvider>().GetCurrentViewName();

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.3f);
        yield return GamepadBot.Tap(acceptsTrials && Trials.Contains(Window) ? PadButton.South : PadButton.East);
    }
}
