using Skyline.Engine.Core.Injection;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while the player has at least one of the attributes.</summary>
public sealed class PlayerHasAnyAttributeCondition(params UnitAttribute[] attributes) : TutorialCondition
{
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override bool Check() => _players.IsPlayerExist && _players.Player!.State.Attributes.HasAny(attributes);
}
