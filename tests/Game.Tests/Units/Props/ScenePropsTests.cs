/*
 * Runs three scene props in a test game: a breakable crate, a car that is removed by distance and
 * a blob shadow that follows a bone. Each test puts the prop's component on a scene object, adds
 * it to the scene and reads the outcome from the scene or from the calls a dummy recorded. The car
 * and the shadow react during frames, so frames must run between a change and its check, whereas a
 * hit takes effect within its call.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.Bodies;
using Skyline.Units.Player;
using Skyline.Units.Props;
using Skyline.World.Cars;

namespace Skyline.Tests.Units.Props;

public sealed class ScenePropsTests : UnitTest
{
    [Fact]
    public void A_hit_breaks_a_prop_and_spawns_its_contents()
    {
        var item = new Template<PhysicsBody>("Item", static () =>
        {
            var tree = new SceneObject("Item");
            tree.Add<PhysicsBody>();
            return tree;
        });
        var thing = new SceneObject("Crate") { Position = new Vector3(3f, 0f, 0f) };
        thing.Add(new BreakableObject { DestroyedGO = item, SpawnItem = item, OrientToImpactDir = true, DestroyOnHit = true });
        Game.Scenes.Add(thing);
        Frames(1);
        Assert.Equal(Game.Physics.Layers[WorldLayers.DestroyableObject], thing.Layer);

        var damage = new DamageObject();
        damage.TemporaryData.Inflictor = NewUnit();
        thing.Require<IDamagable>().TakeHit(damage);

        Assert.False(thing.IsAlive);
        var left = Game.Scenes.FindAll<PhysicsBody>();
        Assert.All(left, body => Assert.Equal(3f, body.Object.Position.X));
        // One template serves as both DestroyedGO and SpawnItem, so the two bodies differ only in
        // facing and speed: one has forward Z -1 and no rise, the other forward Z 1 and a rise of
        // 8.
        Assert.Equal([(-1f, 0f), (1f, 8f)], left.Select(static body => (MathF.Round(body.Object.Forward.Z), body.Velocity.Y)));
    }

    [Fact]
    public void A_car_is_taken_away_once_when_the_player_is_far_enough()
    {
        var player = NewUnit(new Vector3(49f, 0f, 0f));
        var (traffic, missionCars) = (Dummy.Of<ICarTrafficService>(), Dummy.Of<IMissionCarsRepository>());
        Game.Scenes.Add(new SceneObject("Car")).Add<CarByDistanceDestroyer>().Initialize(
            50f, Dummy.Of<IPlayerProvider>((nameof(IPlayerProvider.Player), player)), Dummy.Of<ICar>(), traffic, missionCars);
        Frames(2);
        Assert.Equal("", Dummy.Calls(traffic));

        Dummy.Set(player.Body, nameof(IUnitBody.Position), new Vector3(51f, 0f, 0f));
        Frames(2);
        // The anchored pattern allows one call on each dummy although two frames ran with the
        // player at 51, beyond the limit of 50, so a repeated removal would fail.
        Assert.Matches(@"^Remove\([^)]*\) Destroy\([^)]*\)$", $"{Dummy.Calls(missionCars)} {Dummy.Calls(traffic)}");
    }

    [Fact]
    public void A_shadow_lies_on_the_ground_under_its_bone()
    {
        // Centre -0.5 and height 1 put the top of the ground at y = 0, so the shadow is expected
        // 0.1 above it.
        Block(new Vector3(0f, -0.5f, 0f), new Vector3(50f, 1f, 50f));
        var bone = Game.Scenes.Add(new SceneObject("Bone"));
        var shadow = new SceneObject("Shadow") { Position = new Vector3(0f, 9f, 0f) };
        shadow.Add(new SimpleBlobShadow { FollowBone = bone, GroundLayerMask = UnitUtils.EnvironmentLayers });
        Game.Scenes.Add(shadow);

        bone.Position = new Vector3(4f, 0f, 2f);
        Frames(1);
        Assert.Equal(new Vector3(4f, 0.1f, 2f), shadow.Position);
        bone.Position = new Vector3(4f, 20f, 2f);
        Frames(1);
        Assert.Equal(bone.Position, shadow.Position);
    }
}
