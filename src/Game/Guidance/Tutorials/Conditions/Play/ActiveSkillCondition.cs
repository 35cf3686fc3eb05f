using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units.Player;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>A condition on one of the player's skills; it fails without a player or without that skill.</summary>
public abstract class ActiveSkillCondition(string skillTypeName) : TutorialCondition
{
    private IPlayerProvider _players = null!;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected sealed override bool Check() =>
        _players.IsPlayerExist && _players.Player!.CombatManager.ActiveSkills.Get(skillTypeName) is { } skill && Check(skill);

    protected abstract bool Check(IActiveSkill skill);
}
