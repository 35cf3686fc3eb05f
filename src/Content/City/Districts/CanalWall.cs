/*
 * Builds the barrier that closes the canal bank, as one object with all its parts below it. A
 * solid box stops the hero, thin triggers on both faces carry the damage layer, and a wide trigger
 * in front shows the message. The hoarding is drawn as instances of a few meshes, and a
 * transparent field rises above it. DistrictBuilder hangs the result under the district's locker,
 * while CreateDamage supplies the configuration for the sting separately.
 */
using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Content.City.Looks;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Guidance.Messages;
using Skyline.Units;
using Skyline.Units.Props;
using Skyline.World.Districts;

namespace Skyline.Content.City.Districts;

/// <summary>The wall along Chinatown's bank: a striped hoarding with pylons, and an electric field above it up to the ceiling.</summary>
internal static class CanalWall
{
    private const float PanelLength = 20f;
    private const float PanelHeight = 14f;
    private const float PylonHeight = 46f;
    private const float Thickness = 4f;
    private const float FieldReach = 45f;
    private const float MessageReach = 25f;

    /// <summary>Metres around a hero with his back to the wall in which the camera, which stands behind it then, looks through.</summary>
    private const float Opening = 6f;

    /// <summary>Why the way over the canal is closed.</summary>
    public static readonly MessageId Message = new("district.Chinatown.closed");

    private static readonly Color Orange = Color.Hex(0xF08A24);
    private static readonly Color Dark = Color.Hex(0x33373F);
    private static readonly Color Concrete = Color.Hex(0xB9B4A8);
    private static readonly Color Red = Color.Hex(0xD93A2B);

    /// <summary>A sting that warns. An empty wait replaces the flinch, which would keep a hero from ever turning away.</summary>
    public static DistrictLockerDamageConfig CreateDamage() => new()
    {
        Damage = new DamageObject
        {
            Data = new DamageData { Damage = 2f },
            Reactions = new ReactionsDataPack { Reactions = [new WaitForSecondsReactionData()] },
            Effects = new DamageEffects { Sound = WallSounds.FenceShock, ShakeCamera = 0.3f },
        },
    };

    /// <summary>The wall's face is its local plane x = 0 and looks west.</summary>
    public static SceneObject Build(CityPlan plan, LayerTable layers)
    {
        // Measured from the last entry of `plan.Land`, so the order of that list decides where the
        // wall stands.
        var x = plan.Land[^1].MinX - CityPlan.ShoreWidth - 1f;
        var length = plan.FullArea.Depth;
        var wall = new SceneObject("Canal wall")
        {
            LocalPosition = new Vector3(x, 0f, plan.FullArea.Center.Y),
            Layer = layers[WorldLayers.AreaCollider],
            Tag = WorldLayers.UnwalkableTag,
        };
        // Reaches from x = 0 to x = 4, and as far below the ground as above it, so that nobody
        // passes underneath.
        wall.Add(new BoxCollider { Center = Vector3.UnitX * Thickness / 2f, Size = new Vector3(Thickness, CityPlan.Ceiling * 2f, length) });
        wall.Add(BuildHoarding(plan, x));

        var surface = new SceneObject("Damage surface", wall) { Layer = layers[WorldLayers.DistrictLockerDamageSurface] };
        // The solid box keeps a hero out of its inside, so each trigger is centred on a face and
        // sticks out by 0.25 metres, where he can touch it.
        foreach (var side in new[] { 0f, Thickness })
        {
            surface.Add(new BoxCollider
            {
                Center = Vector3.UnitX * side, Size = new Vector3(0.5f, CityPlan.Ceiling * 2f, length), IsTrigger = true,
            });
        }

        // Covers the 25 metres west of the face only; coming from the other side brings no
        // message.
        var approach = new SceneObject("Approach", wall) { Layer = layers[WorldLayers.IgnoreRays] };
        approach.Add(new BoxCollider
        {
            Center = Vector3.UnitX * (-MessageReach / 2f), Size = new Vector3(MessageReach, CityPlan.Ceiling * 2f, length),
            IsTrigger = true,
        });
        approach.Add(new DistrictLockerMessage(Message));

        var field = new SceneObject("Field", wall);
        var material = new Material("Canal field", ShaderKind.Barrier) { IsTransparent = true }
            .With("_Color", Orange.WithAlpha(0.75f))
            .With("Reach", FieldReach);
        field.Add(new MeshRenderer(FieldMesh(length), material) { CastsShadow = false });
        field.Add<BarrierController>();
        return wall;
    }

    /// <summary>
    /// Places the meshes by the plan's own coordinates, whereas the colliders and the field are
    /// local to the wall object.
    /// </summary>
    private static InstanceSet BuildHoarding(CityPlan plan, float x)
    {
        var instances = new InstanceSet();
        var material = new Material("Canal wall", ShaderKind.Relief).With("Opening", Opening);
        MeshLods panel = PanelMesh(), pylon = PylonMesh(), sign = NoEntryMesh();
        // Rounded up, so the last panel may run past the area: a depth of 50 metres takes three
        // panels, which cover 60. Rounding down would leave a gap.
        var panels = (int)MathF.Ceiling(plan.FullArea.Depth / PanelLength);
        for (var i = 0; i < panels; i++)
        {
            var z = plan.FullArea.MinZ + (i + 0.5f) * PanelLength;
            Add(panel, z);
            // Pylons stand at the middle of panels 0, 3, 6 and so on, 60 metres apart.
            if (i % 3 == 0)
            {
                Add(pylon, z);
            }
        }

        // The signs hang where a bridge meets the wall; the Y of the plan's flat coordinates is z
        // here.
        foreach (var bridge in plan.Bridges)
        {
            Add(sign, bridge.Center.Y);
        }

        return instances;

        // The shadow map of static geometry would keep the wall's shadow after it is gone.
        void Add(MeshLods mesh, float z) =>
            instances.Add(mesh, material, Matrix4x4.CreateTranslation(x, 0f, z), Color.White, castsShadow: false);
    }

    internal static Mesh PanelMesh()
    {
        const float half = PanelLength * 0.5f;
        const float band = 2f;
        var builder = new MeshBuilder { Color = Concrete };
        // Goes down to the seabed, so no gap shows under water. Its face lies at x = 0.1, a little
        // behind the stripes at x = 0, which would flicker if both shared a plane.
        builder.Box(
            new Vector3(0.6f, (PanelHeight + CityPlan.SeabedHeight) * 0.5f, 0f),
            new Vector3(1f, PanelHeight - CityPlan.SeabedHeight, PanelLength));
        foreach (var bottom in new[] { 0.4f, PanelHeight - band })
        {
            // Ten slanted stripes to a row, each leaning forward by one band. The last one is dark
            // and its top reaches 2 metres into the next panel, which starts with orange, so the
            // pattern runs on over the seam. That needs a panel length that is an even number of
            // bands.
            for (var i = 0; i < PanelLength / band; i++)
            {
                var z = -half + i * band;
                builder.Color = i % 2 == 0 ? Orange : Dark;
                builder.DoubleSidedPolygon(
                    new(0f, bottom, z), new(0f, bottom, z + band), new(0f, bottom + band, z + band * 2f), new(0f, bottom + band, z + band));
            }
        }

        // A post that hides the seam between two panels. It reaches from 2.4 to 12 metres, exactly
        // between the lower and the upper row of stripes.
        builder.Color = Concrete * 0.7f;
        builder.Box(new Vector3(0.1f, 7.2f, half), new Vector3(0.2f, 9.6f, 0.8f));
        return builder.Build("Wall panel");
    }

    private static Mesh PylonMesh()
    {
        var builder = new MeshBuilder { Color = Dark };
        builder.Cylinder(new Vector3(1.6f, PanelHeight, 0f), PylonHeight - PanelHeight, 1.2f, 0.4f, 4);
        builder.Color = Orange;
        // Crossbars at 22, 30 and 38 metres; the loop ends before 46, where the red ball sits.
        for (var height = PanelHeight + 8f; height < PylonHeight; height += 8f)
        {
            builder.Box(new Vector3(1.6f, height, 0f), new Vector3(0.8f, 0.8f, 7f));
        }

        builder.Color = Red;
        return builder.Sphere(new Vector3(1.6f, PylonHeight, 0f), new Vector3(1.1f), 3, 6).Build("Wall pylon");
    }

    private static Mesh NoEntryMesh()
    {
        // The sign is drawn lying flat and then turned upright: a quarter turn around z points its
        // upper side west, away from the wall. The white bar's offset of 0.05 thus puts it in
        // front of the red disc, and its long side stays level.
        var builder = new MeshBuilder
        {
            Color = Red, Transform = Matrix4x4.CreateRotationZ(MathF.PI * 0.5f) * Matrix4x4.CreateTranslation(-0.15f, 7f, 0f),
        };
        builder.Round(Vector3.Zero, 3.4f, 20);
        builder.Color = Color.White;
        return builder.Floor(Vector3.UnitY * 0.05f, 1.2f, 4.8f).Build("No entry");
    }

    /// <summary>In strips, because the field's controller measures the hero's distance to its lowest vertices.</summary>
    private static Mesh FieldMesh(float length)
    {
        var builder = new MeshBuilder();
        // Starts at the wall's local end, since the field is a child of the wall. The last strip
        // keeps its full length and may overshoot: for 50 metres the strips start at -25, -5 and
        // 15, and end at 35.
        for (var z = -length * 0.5f; z < length * 0.5f; z += PanelLength)
        {
            var end = z + PanelLength;
            builder.DoubleSidedPolygon(
                new(0.1f, PanelHeight, z), new(0.1f, PanelHeight, end), new(0.1f, CityPlan.Ceiling, end), new(0.1f, CityPlan.Ceiling, z));
        }

        return builder.Build("Field");
    }
}
