using System.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Props;

/// <summary>A full moon, low enough to be shot at.</summary>
internal sealed class Moon(SceneObject plaster) : Component
{
    private const float Size = 17f;

    public static Template<Moon> CreateTemplate()
    {
        MeshLods face = NightMeshes.Moon(), strips = NightMeshes.Plaster();
        var light = new Material("Moonlight", ShaderKind.Glow);
        return new(nameof(Moon), () =>
        {
            var moon = new SceneObject(nameof(Moon)) { LocalScale = new Vector3(Size) };
            moon.Add(new MeshRenderer(face, light) { CastsShadow = false });
            var plaster = new SceneObject("Plaster", moon) { LocalPosition = new(0.06f, -0.06f, 0.5f), IsActive = false };
            plaster.Add(new MeshRenderer(strips, light) { CastsShadow = false });
            return moon.Add(new Moon(plaster)).Object;
        });
    }

    /// <summary>After it has been hit.</summary>
    public void Mend() => plaster.IsActive = true;
}
