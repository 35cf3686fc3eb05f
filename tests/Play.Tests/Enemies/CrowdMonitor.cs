using System.Numerics;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Tokens;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Play.Tests.Enemies;

/// <summary>Checks every frame of a fight that the enemies take turns and get about.</summary>
internal sealed class CrowdMonitor(IReadOnlyList<EnemyController> enemies, IBotsBrainConfig brain, IReadOnlyList<Collider> crates)
{
    private readonly Dictionary<(EnemyController, string), double> _since = [];
    private readonly Dictionary<EnemyController, Vector3> _anchors = [];

    public HashSet<IAttackToken> Tokens { get; } = [];

    public HashSet<EnemyController> Attackers { get; } = [];

    /// <summary>Throws at the first fault; returns true so that it can stand in a condition.</summary>
    public bool Check()
    {
        // A token may go a frame before the last of its blow's warning.
        Assert.InRange(enemies.Count(static enemy => enemy.Unit.State.Threat > 0.1f || enemy.Bot.Token is not null), 0, brain.TokensLimit);
        foreach (var group in brain.GroupConfigs)
        {
            Assert.InRange(enemies.Count(enemy => enemy.Bot.Token?.GroupId == group.GroupId), 0, group.MaxAttackers);
        }

        foreach (var enemy in enemies.Where(static enemy => enemy.Unit.State.Health.Value > 0))
        {
            Check(enemy, enemy.Object.Position);
        }

        return true;
    }

    /// <summary>False for one whom an ally's blast has thrown, who may land on anybody.</summary>
    private static bool IsStanding(EnemyController enemy) =>
        enemy.Unit.State.Health.Value > 0 && !enemy.Unit.CombatManager.ReactionManager.HasActive;

    private void Check(EnemyController enemy, Vector3 position)
    {
        var unit = enemy.Unit;
        var hasMoved = Vector3.Distance(position, _anchors.GetValueOrDefault(enemy)) > 0.3f;
        if (hasMoved)
        {
            _anchors[enemy] = position;
        }

        if (enemy.Bot.Token is { } token)
        {
            Tokens.Add(token);
        }

        if (unit.CombatManager.ActiveSkills.HasRunningSkill)
        {
            Attackers.Add(enemy);
        }

        AtMost(12, enemy, "holds a token", enemy.Bot.Token is not null);
        AtMost(2, enemy, "is out of the fight", !unit.State.HasAgro);
        AtMost(2.5, enemy, "walks on the spot", unit.State.IsMoving && !hasMoved);
        AtMost(0.6, enemy, "stands in another", IsStanding(enemy) && enemies.Any(other =>
            other != enemy && IsStanding(other) && UnitUtils.DistanceBetweenColliders(unit, other.Unit) < -0.2f));

        // A leap may end in a crate, and sliding out of it takes a few frames.
        AtMost(0.25, enemy, "walks through a crate", position.Y < 0.3f && crates.Any(crate =>
            crate.Exists() && crate.Bounds.Contains(position + Maths.Up * 0.3f)));
    }

    private void AtMost(double seconds, EnemyController enemy, string what, bool isSo)
    {
        var now = Runtime.Current.Clock.GameTime;
        if (!isSo || !_since.TryGetValue((enemy, what), out var since))
        {
            _since[(enemy, what)] = now;
        }
        else if (now - since > seconds)
        {
            var doing = enemy.Unit.CombatManager.ActiveSkills.RunningSkill?.TypeName ?? enemy.CurrentMoveTactic;
            Assert.Fail($"{enemy.Object.Name} {what} for {seconds} s at {enemy.Object.Position}: {enemy.DebugState}, {doing}");
        }
    }
}
