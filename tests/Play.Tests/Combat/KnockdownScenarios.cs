using System.Collections;
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.City.Planning;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Bazooka;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Play.Tests.Skills;
using Skyline.TestSupport;
using static Skyline.Play.Tests.Skills.SkillArena;

namespace Skyline.Play.Tests.Combat;

/// <summary>Where blows throw enemies.</summary>
public sealed class KnockdownScenarios
{
    /// <summary>At a low frame rate, they are thrown a little higher.</summary>
    private const float FrameTime = 1f / 25f;

    private readonly GameDriver _game = new();

    [Theory]
    [InlineData(PropKind.Van)]
    [InlineData(PropKind.Kiosk)]
    [InlineData(PropKind.Statue)]
    [InlineData(PropKind.Fountain)]
    public void Nobody_stays_out_of_reach_on_what_stands_in_the_street(PropKind kind)
    {
        var arena = new SkillArena(_game);
        _game.Begin($"Against a {kind}").Until("all were thrown", Run(Script()), within: 60).Play(FrameTime);

        IEnumerable Script()
        {
            var prop = GameDriver.Plan.Props.Where(prop => prop.Kind == kind).MinBy(static prop => prop.Position.Length());
            var solids = PropCollider.Of(prop);
            var size = solids.First(static solid => solid.Size.Y > 1f).BoundsOn(prop).Size;
            var step = Maths.Up * solids.Where(static solid => solid.Size.Y < 1f).Select(static solid => solid.Size.Y).DefaultIfEmpty().Max();
            _game.Teleport(prop.Position + new Vector3(8f, 0f, 8f), Maths.Forward);
            yield return Rest(0.5f);
            (UnitId Kind, float Gap)[] enemies = [(ThugDefinition.Red, 0.3f), (BazookaDefinition.Id, 0.4f), (JockDefinition.City, 0.5f)];
            var thugs = (
                from side in new[] { Maths.Forward, -Maths.Forward, Maths.Right, -Maths.Right }
                from enemy in enemies
                let position = prop.Position + step + side * (size / 2f + new Vector3(enemy.Gap))
                select (Side: side, Unit: arena.Spawn(enemy.Kind, position))).ToList();
            yield return Rest(0.5f);
            HitAll(ComboHits.Final(0, 1f));
            yield return Rest(3.5f);
            HitAll(ComboHits.Final(0, 1f));
            yield return Rest(2.5f);
            Assert.All(thugs, static thug => Assert.InRange(thug.Unit.Body.Position.Y, -0.1f, 1f));

            // Whoever is hit in the air lands up there, and slides off.
            yield return Rest(6f);
            HitAll(ThreadHits.Launch(1f));
            yield return Rest(0.5f);
            HitAll(ComboHits.Final(0, 1f));
            yield return Rest(3f);
            Assert.All(thugs, static thug => Assert.InRange(thug.Unit.Body.Position.Y, -0.1f, 1f));

            void HitAll(DamageObject hit)
            {
                foreach (var (side, thug) in thugs)
                {
                    _game.Teleport(thug.Body.Position + side, -side);
                    var blow = new DamageObject(hit);
                    blow.TemporaryData.Inflictor = _game.Hero;
                    thug.CombatManager.TakeHit(blow);
                }
            }
        }
    }

    private static IEnumerable Rest(float seconds) => Seconds(seconds / FrameTime * Scenario.FrameTime);
}
