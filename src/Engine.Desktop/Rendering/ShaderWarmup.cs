using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// One object of each kind that first appears during play, in front of a camera. Drivers finish a shader on its first draw, separately for
/// each blend mode and vertex layout, so compiling alone would not prevent the stall.
/// </summary>
internal sealed class ShaderWarmup : IDisposable
{
    private readonly RenderScene _scene;
    private readonly SceneObject _objects = new("Shader warm-up");
    private readonly Material _speedLines = new Material("Speed lines", ShaderKind.SpeedLines).With("_SpeedLinesRemap", 0.8f);

    public ShaderWarmup(Runtime runtime)
    {
        _scene = runtime.Rendering;
        var box = MeshBuilder.UnitBox();
        var texture = new Texture("Shader warm-up", 4, 4);
        var painted = new Material("Character", ShaderKind.Character).WithTexture(texture);
        var body = new Mesh("Body", box.Positions, box.Normals, box.Indices) { Weights = new BoneWeights[box.Positions.Length] };
        var character = _objects.Add(new SkinnedRenderer(new MeshLods(body), painted, boneCount: 1) { OutlineWidth = 0.01f });
        character.Overlays.Add(new Material("Aura", ShaderKind.Aura) { IsTransparent = true });
        _objects.Add(new MeshRenderer(box, new Material("Textured").WithTexture(texture)));
        _objects.Add(new MeshRenderer(box, new Material("Plain")) { OutlineWidth = 0.01f });
        _objects.Add(new MeshRenderer(box, new Material("See-through") { IsTransparent = true }));
        _objects.Add(new MeshRenderer(box, new Material("Open wall", ShaderKind.Facade).WithTexture(texture)));
        _objects.Add(new WorldSprite());
        _objects.Add(new WorldSprite { Texture = texture });
        _objects.Add(new WorldSprite { Texture = texture, IsOnTop = true });
        _objects.Add(new Highlight { IsOutlined = true });
        runtime.Scenes.Add(_objects);
        _scene.AddPostEffect(_speedLines);
    }

    /// <summary>Not a power of two, like a window's size: drivers specialise shaders for those.</summary>
    public Camera Camera { get; } = new()
    {
        Position = new Vector3(0f, 0f, -3f),
        Size = new Vector2(100f, 60f),

        // The character covers it, near the lens.
        Subject = new Vector3(0f, 0f, 3f),
        IsBehindWall = true,
    };

    /// <summary>Renders into a texture, as the stands in windows do.</summary>
    public Camera OffscreenCamera { get; } = new()
    {
        Position = new Vector3(0f, 0f, -3f),
        Background = Color.Clear,
        RenderTarget = new Texture("Shader warm-up target", 100, 60) { HasMipmaps = false },
    };

    public void Dispose()
    {
        _scene.RemovePostEffect(_speedLines);
        _objects.Destroy();
    }
}
