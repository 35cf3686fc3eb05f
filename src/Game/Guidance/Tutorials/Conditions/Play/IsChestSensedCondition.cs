using Skyline.Engine.Core.Injection;
using Skyline.Units.Player;
using Skyline.World.HeroSense;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while an unopened chest is within reach of the hero sense.</summary>
public sealed class IsChestSensedCondition : TutorialCondition
{
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override bool Check() => _players.IsPlayerExist
        && _players.Player!.Body.Transform!.GetInChildren<HeroSenseDetector>() is { IsHighlightedButtonActive: true };
}
