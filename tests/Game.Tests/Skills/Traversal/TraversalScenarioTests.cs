using System.Numerics;
using Skyline.Content.Controls;
using Skyline.Content.Heroes.Velkar;
using Skyline.Engine.Physics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Tests.Movement;
using Skyline.Units.Attributes;
using Skyline.World;

namespace Skyline.Tests.Skills.Traversal;

/// <summary>A hero between two rows of houses; one more closes the street and has an anchor on its edge.</summary>
public sealed class TraversalScenarioTests : MovementTest
{
    private static readonly Vector3 Ledge = new(0f, 24f, 170.5f);

    private readonly SkillHero _hero;
    private readonly List<string> _hands = [];

    public TraversalScenarioTests()
    {
        Block(new Vector3(-18f, 30f, 100f), new Vector3(14f, 60f, 400f));
        Block(new Vector3(18f, 30f, 100f), new Vector3(14f, 60f, 400f));
        Block(new Vector3(0f, 12f, 180f), new Vector3(20f, 24f, 20f));
        var anchor = new SceneObject("Anchor") { Position = Ledge, Layer = Game.Physics.Layers[WorldLayers.WebInteraction] };
        anchor.Add(new SphereCollider { IsTrigger = true });
        anchor.Add<WebHandle>();
        Game.Scenes.Place(anchor);
        _hero = new SkillHero(new Vector3(0f, 0f, -60f), new VelkarSkills().MakeDecoder(null!));
        _hero.LookAt(Ledge);
        Frames(5);
        Game.On(FramePhase.Input, () =>
        {
            _hero.Anchors.SearchPointForZipping(_hero.Body);
            var calls = Dummy.Calls(_hero.Unit.Animator);
            _hands.AddRange(new[] { "left", "right" }.Where((_, i) => calls.Contains($"Value:{1 - i})") && calls.Contains("Key:WebShot")));
        });
    }

    [Fact]
    public void From_the_street_over_two_swings_to_a_perch_on_a_ledge()
    {
        var start = 0f;
        Play(new Scenario("To the ledge")
            .Do("hold the swing button and run ahead", () =>
            {
                _hero.Steer(Vector2.UnitY);
                _hero.Press(SkillFamilies.WebSwing);
            })
            .Until("the feet leave the street", () => _hero.Position.Y > 0.5f, within: 0.3)
            .Until("the first strand holds", () => _hands.Count == 1, within: 2)
            .Expect("the hero is high enough to swing", () => _hero.Position.Y > 2f)
            .Until("the second strand holds", () => _hands.Count == 2, within: 4)
            .Expect("from the other hand", () => _hands[0] != _hands[1])
            .Until("the swing goes up", () => _hero.Body.Velocity.Y > 5f, within: 2)
            .Do("let go", () => _hero.Release(SkillFamilies.WebSwing))
            .Wait(0.1)
            .Expect("the hero is thrown up and ahead", () => _hero.Body.Velocity is { Y: > 8f, Z: > 15f })
            .Do("look at the ledge", () => _hero.LookAt(Ledge))
            .Until("an anchor is in sight", () => _hero.Anchors.HasZipPoint, within: 2)
            .Do("zip", () =>
            {
                start = Vector3.Distance(_hero.Position, Ledge);
                _hero.Press(SkillFamilies.WebZip);
            })
            .Wait(0.05)
            .Do("let go of the button", () => _hero.Release(SkillFamilies.WebZip))
            .Expect("the zip runs", () => _hero.Doing.StartsWith("WebZip"))
            .Until("the hero perches", () => _hero.Unit.State.Attributes.Has(UnitAttributesUtility.OnPillar), within: 3)
            .Expect("on the ledge", () => Vector3.Distance(_hero.Position, Ledge) < 0.1f && start > 10f)
            .Wait(0.5)
            .Expect("and stays", () => Vector3.Distance(_hero.Position, Ledge) < 0.5f && _hero.Doing == "- SittingOnPillar"));
    }

    private void Play(Scenario scenario)
    {
        using var player = new ScenarioPlayer(scenario, Game);
        while (!player.IsOver)
        {
            Frames(1);
        }

        player.ThrowIfFailed();
    }
}
