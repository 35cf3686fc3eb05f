using System.Numerics;
using Skyline.Configuration.Assets;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Previews;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Stands;
using Skyline.Units;

namespace Skyline.Content.Ui.Heroes;

/// <summary>The stands on which menus show heroes. They float above the city, beyond the reach of its camera.</summary>
public static class StandTemplates
{
    private const float Altitude = 2400f;

    /// <summary>The stand of a hero reward; its district's configuration places the camera.</summary>
    public static GameObjectAsset CreateRewardStand() => new(
        new GameObjectAssetId("ProgressionUnitStand"),
        new Template<ProgressionRewardUnitStand>("Reward stand", static () =>
        {
            var tree = new SceneObject("Reward stand");
            var cameraRoot = new SceneObject("Camera root", tree);
            tree.Add(new ProgressionRewardUnitStand
            {
                CameraRoot = cameraRoot,
                StandCamera = AddCamera(cameraRoot, Vector3.Zero, Quaternion.Identity),
                CharacterRoot = new SceneObject("Hero", tree),
            });
            return tree;
        })
        {
            Position = new Vector3(0f, Altitude, 300f),
        });

    public static Template<UnitStand> CreateUnitStand() => new("Hero stand", static () =>
    {
        var tree = new SceneObject("Hero stand");
        var cameraRoot = new SceneObject("Camera root", tree);
        var halo = new SceneObject("Halo", tree);
        var pedestal = AddDisc(halo, radius: 0.86f, top: 0f, new Material("Pedestal", ShaderKind.Glow).With("Tint", Palette.Dusk));
        AddDisc(halo, radius: 0.92f, top: -0.012f, new Material("Halo", ShaderKind.Glow).With("Tint", Palette.Teal));
        AddDisc(halo, radius: 1f, top: -0.05f, new Material("Plinth", ShaderKind.Glow).With("Tint", Palette.Ink));
        tree.Add(new UnitStand
        {
            CameraRotationRoot = cameraRoot,
            StandCamera = AddFrontCamera(cameraRoot),
            CharacterRoot = new SceneObject("Hero", tree),
            Halo = halo,
            ElementsToDeactivate = [pedestal],
            Blackout = new Material("Blackout", ShaderKind.Blackout).With("_Color", Palette.Ink).With("_EdgeColor", Palette.Teal),
        });
        return tree;
    })
    {
        Position = new Vector3(0f, Altitude, 0f),
    };

    public static Template<CharacterStandProgression> CreateProgressionStand() => new("Progression stand", static () =>
    {
        var tree = new SceneObject("Progression stand");
        tree.Add(new CharacterStandProgression { StandCamera = AddFrontCamera(tree), CharacterRoot = new SceneObject("Hero", tree) });
        return tree;
    })
    {
        Position = new Vector3(-100f, Altitude, 0f),
    };

    /// <summary>A flat cylinder whose top lies at a height.</summary>
    internal static SceneObject AddDisc(SceneObject parent, float radius, float top, Material material)
    {
        const float Thickness = 0.08f;
        var disc = new SceneObject("Disc", parent) { LocalPosition = Vector3.UnitY * top };
        var mesh = new MeshBuilder().Cylinder(-Vector3.UnitY * Thickness, Thickness, radius, radius, corners: 40).Build("Disc");
        disc.Add(new MeshRenderer(mesh, material) { CastsShadow = false });
        return disc;
    }

    private static OffscreenCamera AddFrontCamera(SceneObject parent) =>
        AddCamera(parent, new Vector3(0f, 1.6f, 5.45f), Maths.Euler(6.8f, 180f, 0f));

    private static OffscreenCamera AddCamera(SceneObject parent, Vector3 position, Quaternion rotation) =>
        new SceneObject("Camera", parent) { LocalPosition = position, LocalRotation = rotation, IsActive = false }
            .Add(new OffscreenCamera { Layer = WorldLayers.Player });
}
