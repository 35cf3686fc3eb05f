using System.Numerics;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Tests.Movement.Anchors;

/// <summary>The hero stands at the origin and looks along +z; the camera hangs five metres behind.</summary>
public sealed class WebPositionProviderTests : GameTest
{
    private const float CarSearch = 120f;

    private readonly SceneObject _eye = new("Eye") { Position = new Vector3(0f, 1.8f, -5f) };
    private readonly IThirdPersonCamera _camera;
    private readonly IUnitBody _hero = Dummy.Of<IUnitBody>((nameof(IUnitBody.Height), 1.8f), (nameof(IUnitBody.Forward), Vector3.UnitZ));
    private readonly WebInteractionConfig _config;
    private readonly WebPositionProvider _provider;

    public WebPositionProviderTests()
    {
        WorldLayers.NameAll(Game.Physics.Layers);
        _config = WebAnchorTuning.Create(Game.Physics.Layers);
        _camera = Dummy.Of<IThirdPersonCamera>(
            (nameof(IThirdPersonCamera.Transform), _eye), (nameof(IThirdPersonCamera.Position), _eye.Position),
            (nameof(IThirdPersonCamera.Forward), Vector2.UnitY));
        _provider = new WebPositionProvider(
            _config,
            Dummy.Of<ICameraManager>((nameof(ICameraManager.PlayerCamera), _camera)),
            Dummy.Of<ICarChaseMissionConfiguration>((nameof(ICarChaseMissionConfiguration.MissionCarSearchDistance), CarSearch)));
    }

    [Fact]
    public void Only_a_clearly_better_anchor_takes_the_place_of_the_present_one()
    {
        var first = Anchor(new Vector3(4f, 2f, 30f));
        Search();
        Assert.Equal(first, _provider.CurrentZipPoint.Handle);

        Anchor(new Vector3(-3.7f, 2f, 30f));
        Search();
        Assert.Equal(first, _provider.CurrentZipPoint.Handle);

        var best = Anchor(new Vector3(0.5f, 2f, 30f));
        Search();
        Assert.Equal((best, best.Object), (_provider.CurrentZipPoint.Handle, _provider.CurrentZipPoint.Transform));
    }

    [Fact]
    public void A_lamp_that_the_hero_is_about_to_pass_gives_way_to_the_next_one()
    {
        var (near, next) = (Anchor(new Vector3(5f, 5.9f, 25f)), Anchor(new Vector3(5f, 5.9f, 80f)));
        Search();
        Assert.Equal(near, _provider.CurrentZipPoint.Handle);

        near.Object.Position = new Vector3(5f, 5.9f, 13f);
        next.Object.Position = new Vector3(5f, 5.9f, 68f);
        Search();
        Assert.Equal(next, _provider.CurrentZipPoint.Handle);
    }

    [Fact]
    public void A_held_anchor_is_followed_until_it_is_out_of_sight_or_gone()
    {
        var anchor = Anchor(new Vector3(0f, 2f, 58f));
        Search();
        anchor.Object.Position = new Vector3(0f, 2f, 70f);
        Search();
        Assert.True(_provider.HasZipPoint);
        Assert.Equal(70f, _provider.CurrentZipPoint.Point.Z);

        var wall = Wall(new Vector3(0f, 10f, 40f), new Vector3(20f, 20f, 1f));
        Search();
        Assert.False(_provider.HasZipPoint);

        wall.Destroy();
        anchor.Object.Position = new Vector3(0f, 2f, 50f);
        Search();
        Assert.True(_provider.HasZipPoint);
        anchor.Object.Destroy();
        Search();
        Assert.False(_provider.HasZipPoint);
    }

    [Theory]
    [InlineData(WebHandleType.Environment, false, 4.8f, false)]
    [InlineData(WebHandleType.Enemy, true, 4.8f, true)]
    [InlineData(WebHandleType.Environment, false, 80f, false)]
    [InlineData(WebHandleType.MissionCar, false, 80f, true)]
    [InlineData(WebHandleType.Car, false, 30f, false)]
    public void What_a_unit_can_zip_to_depends_on_kind_and_distance(WebHandleType type, bool isEnemy, float distance, bool isFound)
    {
        var unit = new UnitId("Courier");
        _config.UnitConfigSet.Add(new UnitWebInteractionConfig
        {
            UnitId = unit, AvailableHandleTypes = [WebHandleType.Environment, WebHandleType.Enemy, WebHandleType.MissionCar],
        });
        var preset = new UnitPreset { SecretUniqueKey = "", Id = unit, Skin = null! };
        _provider.SetConfigurationForUnit(
            Dummy.Of<IUnit>((nameof(IUnit.Stats), Dummy.Of<IUnitStats>((nameof(IUnitStats.Preset), preset)))));
        Anchor(new Vector3(0f, 2f, distance), new WebHandle { Type = type, IsEnemy = isEnemy });
        Search();
        Assert.Equal((isFound, isFound && isEnemy), (_provider.HasZipPoint, _provider.IsEnemyZipPoint));
    }

    [Theory]
    [InlineData(20.4f, false)]
    [InlineData(19.9f, true)]
    public void An_anchor_behind_the_edge_of_its_roof_is_out_of_sight(float z, bool isFound)
    {
        Wall(new Vector3(0f, 10f, 30f), new Vector3(20f, 20f, 20f));
        Anchor(new Vector3(0f, 20f, z));
        _eye.Forward = new Vector3(0f, 1f, 1.1f);
        Search();
        Assert.Equal(isFound, _provider.HasZipPoint);
    }

    [Fact]
    public void Among_the_challengers_of_one_frame_the_last_wins()
    {
        Anchor(new Vector3(5.5f, 2f, 20f));
        Search();
        Anchor(new Vector3(0f, 1.8f, 30f));
        var last = Anchor(new Vector3(1f, 1.8f, 40f));
        Search();
        Assert.Equal(last, _provider.CurrentZipPoint.Handle);
    }

    [Fact]
    public void The_anchor_that_is_aimed_at_is_found_behind_many_near_ones()
    {
        for (var z = 10f; z < 30f; z++)
        {
            Anchor(new Vector3(5.5f, 2f, z));
        }

        var aimedAt = Anchor(new Vector3(0f, 3f, 38f));
        Search();
        Assert.Equal((true, aimedAt), (_provider.HasZipPoint, _provider.CurrentZipPoint.Handle));
    }

    [Fact]
    public void A_surface_is_held_where_the_player_looks()
    {
        var plank = new SceneObject("Plank")
        {
            Position = new Vector3(0f, 2f, 30f), Layer = Game.Physics.Layers[WorldLayers.WebInteraction],
        };
        plank.Add(new BoxCollider { Size = new Vector3(40f, 0.2f, 0.2f), IsTrigger = true });
        plank.Add<WebHandle>();
        Game.Scenes.Add(plank);
        _eye.Forward = new Vector3(0.2f, 0f, 1f);
        Search();
        Assert.InRange(_provider.CurrentZipPoint.Point.X, 3f, 9f);
        Assert.Null(_provider.CurrentZipPoint.Transform);
    }

    [Theory]
    [InlineData("none", WebSwingHand.Left, null)]
    [InlineData("right", WebSwingHand.Left, WebSwingHand.Right)]
    [InlineData("closeRight", WebSwingHand.Left, WebSwingHand.Right)]
    [InlineData("right left", WebSwingHand.Left, WebSwingHand.Left)]
    [InlineData("right left", WebSwingHand.Right, WebSwingHand.Right)]
    [InlineData("right farLeft", WebSwingHand.Left, WebSwingHand.Right)]
    [InlineData("farRight", WebSwingHand.Left, null)]
    [InlineData("low", WebSwingHand.Left, null)]
    public void A_swing_holds_on_to_the_houses(string houses, WebSwingHand preferred, WebSwingHand? hand)
    {
        foreach (var house in houses.Split(' '))
        {
            var (x, top) = house switch
            {
                "right" => (20f, 60f),
                "left" => (-20f, 60f),
                "closeRight" => (12f, 60f),
                "farLeft" => (-70f, 60f),
                "farRight" => (70f, 60f),
                _ => (12f, 1.5f),
            };
            if (house != "none")
            {
                Wall(new Vector3(x, top * 0.5f, 0f), new Vector3(10f, top, 300f));
            }
        }

        Assert.Equal(hand, _provider.GetPointForSwinging(_hero, preferred)?.Hand);
    }

    [Fact]
    public void In_a_swing_volume_strands_hold_in_the_air_unless_something_is_in_reach()
    {
        Assert.Null(_provider.GetPointForSwinging(_hero, WebSwingHand.Left));
        var volumes = new SceneObject("Volumes");
        volumes.Add<WebSwingVolumeProvider>();
        new SceneObject("Volume", volumes).Add(new BoxCollider { Size = new Vector3(100f), IsTrigger = true, IsEnabled = false });
        Game.Scenes.Add(volumes);

        var point = _provider.GetPointForSwinging(_hero, WebSwingHand.Left)!.Value;
        Assert.Equal((WebSwingHand.Left, true), (point.Hand, point.IsInAir));
        Assert.Equal(_config.SwingIdealWebLength, Vector3.Distance(point.Position, new Vector3(0f, 1.8f, 0f)), 2);
        Assert.True(point.Position is { X: 0f, Y: > 15f, Z: > 10f });

        // A stick held too far to the side swings as far to the side as can be.
        _provider.OnStickInputChange(-Vector2.UnitX);
        var side = _provider.GetPointForSwinging(_hero, WebSwingHand.Left)!.Value.Position;
        Assert.Equal(360f - _config.JoystickDirectionMaxAngle, Maths.Heading(side.Flat()), 1);

        // The side that has a wall takes it; the other still gets the ideal point.
        Wall(new Vector3(20f, 30f, 0f), new Vector3(10f, 60f, 300f));
        _provider.OnStickInputChange(Vector2.Zero);
        Assert.False(_provider.GetPointForSwinging(_hero, WebSwingHand.Right)!.Value.IsInAir);
        Assert.True(_provider.GetPointForSwinging(_hero, WebSwingHand.Left)!.Value.IsInAir);
    }

    private void Search() => _provider.SearchPointForZipping(_hero);

    private WebHandle Anchor(Vector3 position, WebHandle? handle = null)
    {
        var anchor = new SceneObject("Anchor") { Position = position, Layer = Game.Physics.Layers[WorldLayers.WebInteraction] };
        anchor.Add(new SphereCollider { IsTrigger = true });
        anchor.Add(handle ??= new WebHandle());
        Game.Scenes.Add(anchor);
        return handle;
    }

    private SceneObject Wall(Vector3 center, Vector3 size)
    {
        var wall = new SceneObject("House") { Position = center, Layer = Game.Physics.Layers[WorldLayers.Environment] };
        wall.Add(new BoxCollider { Size = size });
        return Game.Scenes.Add(wall);
    }
}
