/*
 * Adds a skill to a unit's active skills, uses it and completes once it is no longer in use. The
 * unit is the player when IsUnitPlayer is set, otherwise the one passed to Initialize; if there is
 * none, the step ends at once.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>Has the holder's unit or the player use a skill, and waits for its end.</summary>
public sealed class PlaySkillAction(ActiveSkillModel skill) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private IUnit? _unit;

    public bool IsUnitPlayer { get; init; }

    public override Task Invoke(CancellationToken token)
    {
        if ((IsUnitPlayer ? _playerProvider.Player : _unit) is not { } unit)
        {
            return Task.CompletedTask;
        }

        // The wait below watches the object that Add returns, not the constructor's skill.
        var used = unit.CombatManager.ActiveSkills.Add(skill);
        used.Use(ButtonState.None);
        return Tasks.Until(() => !used.IsUsed, token);
    }

    protected override void InitializeUnit(IUnit unit) => _unit = unit;

    protected override void OnInitialize(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
