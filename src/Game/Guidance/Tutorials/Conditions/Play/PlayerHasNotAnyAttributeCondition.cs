using Skyline.Engine.Core.Injection;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while there is a player who has none of the attributes.</summary>
public sealed class PlayerHasNotAnyAttributeCondition(params UnitAttribute[] attributes) : TutorialCondition
{
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override bool Check() => _players.IsPlayerExist && !_players.Player!.State.Attributes.HasAny(attributes);
}
