using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.City.Planning;
using Skyline.Content.Combat;
using Skyline.Content.Enemies.Grappler;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Input;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Play.Tests.Hud;
using Skyline.Skills.Combat.Rushes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests;

/// <summary>Compares the steps that a body makes from one frame to the next.</summary>
public sealed class SmoothMotionScenarios
{
    private readonly GameDriver _player = new();
    private readonly List<string> _jerks = [];
    private readonly List<Vector3> _path = [];
    private string _move = "";

    [Fact]
    public void Nobody_stops_or_leaps_for_a_single_frame_in_the_midst_of_a_move()
    {
        var street = StreetLine.Find(GameDriver.Plan, 6).First(static line => line.Sections[0].Profile == StreetProfile.Avenue);
        var (start, ahead) = (street.Start.ToVector3(), street.Direction.ToVector3());
        var (flight, wrestler) = (default(SwingAutopilot)!, default(IUnit)!);
        _player.Stand(_player.Begin("Smooth"), () => start, () => ahead)
            .Do("run over a flower bed", () =>
            {
                var bed = Runtime.Current.Scenes.Add(new SceneObject("Bed")
                {
                    Layer = Runtime.Current.Physics.Layers[WorldLayers.Environment], Position = start + ahead * 8f,
                });
                bed.Add(new BoxCollider { Size = new Vector3(3f, 0.7f, 3f) });
                GameDriver.Press(Key.W);
            })
            .Always("on and off it", 1.2, () => Watch("step", HipsOf(_player.Hero)))
            .Always("run on", 0.2, () => Watch("dodge", _player.Position))
            .Do("dodge", () =>
            {
                // Without this frame the next step would seem twice as long.
                GameDriver.Press(Key.LeftShift);
                Watch("dodge", _player.Position);
            })
            .Always("ahead", 0.4, () => Watch("dodge", _player.Position))
            .Do("let go", () => GameDriver.Release(Key.LeftShift))
            .Wait(0.5)
            .Tap(Key.Space)
            .Always("jump", 0.8, () => Watch("jump", _player.Position))
            .Do("swing", () =>
            {
                GameDriver.Press(Key.Space);
                flight = new SwingAutopilot(_player, street.Start, street.End);
            })
            .Until("down the street", () => Watch(_player.State == "Empty" ? "swing" : "", _player.Position) && flight.Steer(), within: 20)
            .Do("meet a wrestler", () =>
            {
                GameDriver.Release(Key.W, Key.Space);
                _player.Teleport(start + ahead * 20f, ahead);
                wrestler = _player.SpawnEnemy(GrapplerDefinition.Id, start + ahead * 26f, -ahead, fights: true);
            })
            .Wait(0.1)
            .Do("strike him down", () => wrestler.CombatManager.TakeHit(
                new DamageObject(ComboHits.Final(0, 1f)) { TemporaryData = { Inflictor = _player.Hero } }))
            .Always("he falls", 1.5, () => Watch("fall", HipsOf(wrestler)))
            .Until("he leaps", () => !wrestler.Body.Gravity && wrestler.CombatManager.ActiveSkills.RunningSkill is JumpToTargetSkill, 15)
            .Always("at the hero", 0.3, () => Watch("pounce", wrestler.Body.Position))
            .Do("dodge aside", () =>
            {
                GameDriver.Press(Key.D, Key.LeftShift);
                Watch("pounce", wrestler.Body.Position);
            })
            .Until("he lands", () => Watch("pounce", wrestler.Body.Position) && wrestler.Body.Gravity, within: 2)
            .Do("let go", () => GameDriver.Release(Key.D, Key.LeftShift))
            .Play();
        Assert.True(_jerks.Count == 0, string.Join('\n', _jerks));
    }

    private static Vector3 HipsOf(IUnit unit) => unit.Animator.GetBone(HumanBone.Hips)!.Position;

    /// <summary>Call it in each frame, with no name while nothing matters; always true, to stand in a condition.</summary>
    private bool Watch(string move, Vector3 position)
    {
        if (move != _move)
        {
            _path.Clear();
            _move = move;
        }

        _path.Add(position);
        if (_path is [.., var a, var b, var c, var d, var e] && move != "")
        {
            var (before, step, next, after) = (b - a, c - b, d - c, e - d);

            // A step between those before and after it belongs to a turn.
            var leap = Vector3.Distance(step, (before + next) / 2f) - Vector3.Distance(before, next) / 2f;
            var pace = MathF.Min(before.Length(), after.Length());
            var isStop = pace > 0.05f && MathF.Max(step.Length(), next.Length()) < 0.2f * pace;
            if (leap > 0.12f || isStop)
            {
                _jerks.Add($"{move} {(isStop ? "stops" : $"leaps by {leap:0.00} m")} at {position:0.0}");
            }
        }

        return true;
    }
}
