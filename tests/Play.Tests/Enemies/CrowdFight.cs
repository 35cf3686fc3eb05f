using System.Numerics;
using Skyline.Ai;
using Skyline.Content.City;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Play.Tests.Enemies;

/// <summary>Sets up a fight on an arena of the real city and plays the hero's part in it.</summary>
internal sealed class CrowdFight
{
    /// <summary>The threat at which the danger sign has turned red.</summary>
    private const float DodgeThreat = 0.8f;

    private double _nextDodgeTime;

    public GameDriver Player { get; } = new();

    public List<EnemyController> Enemies { get; } = [];

    public Vector3 Center => Player.Service<ISpawnPointsProvider>().Get(Places.FerrySquare.Arena()).Position;

    public bool IsWon => Enemies.TrueForAll(static enemy => enemy.Unit.State.Health.Value <= 0);

    /// <summary>A scenario that begins with the hero surrounded.</summary>
    public Scenario Begin(string name, IReadOnlyList<UnitId> kinds, float heading = 0f) => Player.Begin(name)
        .Do("go to the arena", () => Player.Teleport(Center, Maths.Forward))
        .Wait(1)
        .Do("enemies surround him", () =>
        {
            for (var i = 0; i < kinds.Count; i++)
            {
                var offset = Vector3.Transform(Maths.Forward * 7f, Maths.Euler(0f, heading + 360f * i / kinds.Count, 0f));
                Enemies.Add(Player.SpawnEnemy(kinds[i], Center + offset, -offset, fights: true).Body.Transform!.Require<EnemyController>());
            }
        });

    /// <summary>Plays one frame: goes for the nearest enemy, clicking steadily.</summary>
    public void Strike()
    {
        var target = Enemies.Select(static enemy => enemy.Unit).Where(static unit => unit.State.Health.Value > 0)
            .MinBy(unit => UnitUtils.DistanceBetweenCenters(Player.Hero, unit));
        if (target is not null)
        {
            var input = Runtime.Current.Input;
            var gap = UnitUtils.DistanceBetweenColliders(Player.Hero, target);
            Player.LookAlong(target.Body.Position - Player.Position);
            input.Set(Key.W, gap > 3f);
            input.Set(MouseButton.Left, gap < 5f && Runtime.Current.Clock.Frame / 6 % 2 == 0);
        }
    }

    /// <summary>Plays one frame: strikes, but dodges whenever the danger sign turns red.</summary>
    public void StrikeAndDodge()
    {
        var now = Runtime.Current.Clock.GameTime;
        var dodges = now >= _nextDodgeTime && Enemies.Exists(static enemy => enemy.Unit.State.Threat >= DodgeThreat);
        if (dodges)
        {
            _nextDodgeTime = now + 0.2;
        }

        Strike();
        Runtime.Current.Input.Set(Key.LeftShift, dodges);
    }
}
