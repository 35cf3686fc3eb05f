using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.City.Looks;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Effects;
using Skyline.Skills.Combat.Summons;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>The models of Velkar's gadgets: a spool on a tripod, and a pair of knuckles.</summary>
public static class VelkarGear
{
    public static readonly GameObjectAssetId Turret = new("Velkar.Turret");
    public static readonly GameObjectAssetId TurretRange = new("Velkar.TurretRange");
    public static readonly EquipmentId LeftKnuckle = new(nameof(LeftKnuckle));
    public static readonly EquipmentId RightKnuckle = new(nameof(RightKnuckle));

    private const float HeadHeight = 0.85f;

    private static readonly GameObjectAssetId Knuckle = new("Velkar.Knuckle");
    private static readonly Color Teal = Color.Hex(0x1E9C9A);
    private static readonly Color Brass = Color.Hex(0xF2A72E);
    private static readonly Color Steel = Color.Hex(0x39424E);

    public static GameObjectAsset[] CreateTemplates()
    {
        MeshLods tripod = BuildTripod(), spool = BuildSpool(), ring = BuildRing();
        MeshLods knuckle = new MeshBuilder { Color = Brass }.Sphere(Vector3.Zero, new Vector3(0.095f), 4, 6).Build("Knuckle");
        var (paint, glow) = (new Material("Gadget").With("Gloss", 0.5f), GroundMarker.CreateMaterial(Color.Hex(0x2BE0BF)));
        return
        [
            new(Turret, new Template<StunTurret>("Turret", BuildTurret)),
            new(TurretRange, new Template<MeshRenderer>("Turret range", BuildRange)),
            new(Knuckle, new Template<MeshRenderer>("Knuckle", () => Part("Knuckle", knuckle))),
        ];

        SceneObject Part(string name, MeshLods mesh, SceneObject? parent = null) =>
            new SceneObject(name, parent).Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.012f }).Object;

        SceneObject BuildRange() => new SceneObject("Turret range").Add(new MeshRenderer(ring, glow) { CastsShadow = false }).Object;

        SceneObject BuildTurret()
        {
            var turret = Part("Turret", tripod);
            var head = Part("Head", spool, turret);
            head.LocalPosition = Maths.Up * HeadHeight;
            turret.Add(new StunTurret
            {
                Head = head,
                LeftCannon = new SceneObject("Left cannon", head) { LocalPosition = new Vector3(-0.14f, 0f, 0.5f) },
                RightCannon = new SceneObject("Right cannon", head) { LocalPosition = new Vector3(0.14f, 0f, 0.5f) },
                EffectInvoker = turret.Add<EffectInvoker>(),
            });
            return turret;
        }
    }

    public static EquipmentItemConfig[] CreateEquipment(UnitId hero) =>
    [
        new() { Id = LeftKnuckle, UnitId = hero, ObjectAssetId = Knuckle, Bone = HumanBone.LeftHand, Position = new(0f, -0.06f, 0f) },
        new() { Id = RightKnuckle, UnitId = hero, ObjectAssetId = Knuckle, Bone = HumanBone.RightHand, Position = new(0f, -0.06f, 0f) },
    ];

    private static Mesh BuildTripod()
    {
        var mesh = new MeshBuilder { Color = Steel };
        for (var leg = 0; leg < 3; leg++)
        {
            mesh.Bar(
                Maths.Up * (HeadHeight - 0.15f), Vector3.Transform(Maths.Forward * 0.42f, Maths.Euler(0f, 60f + 120f * leg, 0f)), 0.06f);
        }

        return mesh.Build("Tripod");
    }

    private static Mesh BuildSpool()
    {
        var mesh = new MeshBuilder { Color = Brass };
        mesh.Bar(new Vector3(-0.14f, 0f, 0f), new Vector3(-0.14f, 0f, 0.48f), 0.08f);
        mesh.Bar(new Vector3(0.14f, 0f, 0f), new Vector3(0.14f, 0f, 0.48f), 0.08f);
        mesh.Transform = Matrix4x4.CreateRotationZ(MathF.PI / 2f);
        mesh.Color = Teal;
        mesh.Cylinder(new Vector3(0f, -0.27f, 0f), 0.06f, 0.27f, 0.27f).Cylinder(new Vector3(0f, 0.21f, 0f), 0.06f, 0.27f, 0.27f);
        mesh.Color = Color.Hex(0xF6F1E2);
        return mesh.Cylinder(new Vector3(0f, -0.21f, 0f), 0.42f, 0.19f, 0.19f).Build("Spool");
    }

    /// <summary>The turret scales it by the diameter of its range.</summary>
    private static Mesh BuildRing() => GroundMarker.Ring(width: 0.03f, height: 0.012f, alpha: 0.8f, radius: 0.5f);
}
