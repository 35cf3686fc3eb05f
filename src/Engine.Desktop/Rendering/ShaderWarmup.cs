using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// One of each kind of thing that turns up only in the middle of play, put before a camera. Drivers finish a shader when it first
/// draws, and anew for each way of blending and each layout of points: compiling it ahead is not enough.
/// </summary>
internal sealed class ShaderWarmup : IDisposable
{
    private readonly RenderScene _lists;
    private readonly SceneObject _things = new("Rehearsal");
    private readonly Material _speedLines = new Material("Speed lines", ShaderKind.SpeedLines).With("_SpeedLinesRemap", 0.8f);

    public ShaderWarmup(Runtime runtime)
    {
        _lists = runtime.Rendering;
        var box = MeshBuilder.UnitBox();
        var picture = new Texture("Rehearsal", 4, 4);
        var painted = new Material("Painted").With("Picture", picture);
        var body = new Mesh("Body", box.Positions, box.Normals, box.Indices) { Weights = new BoneWeights[box.Positions.Length] };
        var figure = _things.Add(new SkinnedRenderer(new MeshLods(body), painted, boneCount: 1) { OutlineWidth = 0.01f });
        figure.Overlays.Add(new Material("Aura", ShaderKind.Aura) { IsTransparent = true });
        _things.Add(new MeshRenderer(box, new Material("Plain")) { OutlineWidth = 0.01f });
        _things.Add(new MeshRenderer(box, new Material("See-through") { IsTransparent = true }));
        _things.Add(new WorldSprite());
        _things.Add(new WorldSprite { Texture = picture });
        _things.Add(new WorldSprite { Texture = picture, IsOnTop = true });
        _things.Add(new Highlight { IsOutlined = true });
        runtime.Scenes.Add(_things);
        _lists.AddPostEffect(_speedLines);
    }

    /// <summary>Its sides are no powers of two, as no window's are: those get shaders of their own.</summary>
    public Camera Camera { get; } = new() { Position = new Vector3(0f, 0f, -3f), Size = new Vector2(100f, 60f) };

    public void Dispose()
    {
        _lists.RemovePostEffect(_speedLines);
        _things.Destroy();
    }
}
