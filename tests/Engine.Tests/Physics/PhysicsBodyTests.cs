using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Physics;

public class PhysicsBodyTests : PhysicsScene
{
    private sealed class Listener(List<string> told) : Component
    {
        protected override void OnContactBegan(Collider other) => told.Add($"{Object.Name}+{other.Object.Name}");

        protected override void OnContactEnded(Collider other) => told.Add($"{Object.Name}-{other.Object.Name}");
    }

    private PhysicsBody Crate(Vector3 position, Quaternion? rotation = null)
    {
        var box = PutBox(position, new Vector3(0.6f, 0.4f, 0.2f), rotation);
        box.Object.Name = "crate";
        box.Object.Add(new Listener(Story));
        return box.Object.Add(new PhysicsBody { Mass = 2f });
    }

    private void Ground()
    {
        var ground = PutBox(new Vector3(0f, -1f, 0f), new Vector3(2000f, 2f, 2000f));
        ground.Object.Name = "ground";
    }

    [Fact]
    public void A_dynamic_body_falls_comes_to_rest_and_reports_its_contact()
    {
        Ground();
        var crate = Crate(new Vector3(0f, 3f, 0f), Maths.Euler(20f, 40f, 10f));

        Frames(30);
        Assert.Equal(3f - 0.5f * 9.81f * 0.25f, crate.Object.Position.Y, 0.1f);
        Frames(300);

        Assert.InRange(crate.Object.Position.Y, 0.08f, 0.21f);
        Assert.True(crate.Velocity.Length() < 0.05f);
        Assert.Equal(["crate+ground"], Story);

        crate.Object.Position += Vector3.UnitY * 2f;
        Frames(2);
        Assert.Equal(["crate+ground", "crate-ground"], Story);
        Assert.InRange(crate.Object.Position.Y, 2.05f, 2.21f);
    }

    [Fact]
    public void Impulses_torque_and_the_gravity_switch_act_and_a_kinematic_body_stays()
    {
        var crate = Crate(Vector3.Zero);
        crate.UsesGravity = false;
        crate.AddImpulse(new Vector3(6f, 0f, 0f));
        crate.AddTorque(new Vector3(0f, 4f, 0f));
        Frames(60);

        Assert.Equal(3f, crate.Object.Position.X, 0.25f);
        Assert.Equal(0f, crate.Object.Position.Y, 0.001f);
        Assert.True(crate.AngularVelocity.Y > 0.1f);

        crate.IsKinematic = true;
        crate.AddImpulse(Vector3.UnitX);
        var position = crate.Object.Position;
        Frames(10);
        crate.IsKinematic = false;
        Frames(10);
        Assert.Equal(position, crate.Object.Position);
    }

    [Fact]
    public void A_moved_kinematic_body_reports_its_contacts()
    {
        var crate = Crate(new Vector3(-3f, 1f, 0f));
        crate.IsKinematic = true;
        Put(new CharacterController(), new Vector3(0f, 1f, 0f)).Object.Name = "unit";

        for (var i = 0; i < 30; i++)
        {
            crate.Object.Position += Vector3.UnitX * 0.2f;
            Frames(1);
        }

        Assert.Equal(["crate+unit", "crate-unit"], Story);
    }

    [Fact]
    public void A_fast_body_is_stopped_by_a_thin_wall_and_passes_what_its_layer_does_not_touch()
    {
        PutBox(new Vector3(8f, 0f, 0f), new Vector3(0.1f, 10f, 10f), layer: 3);
        var crate = Crate(Vector3.Zero);
        crate.UsesGravity = false;
        crate.Velocity = new Vector3(60f, 0f, 0f);
        Frames(30);
        Assert.InRange(crate.Object.Position.X, 5f, 8f);

        World.Layers.SetCollision(0, 3, false);
        crate.Velocity = new Vector3(60f, 0f, 0f);
        Frames(30);
        Assert.True(crate.Object.Position.X > 20f);
    }
}
