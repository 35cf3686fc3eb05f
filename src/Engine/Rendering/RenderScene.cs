using System.Runtime.InteropServices;
using Skyline.Engine.Rendering.Effects;

namespace Skyline.Engine.Rendering;

/// <summary>Everything that is currently rendered. The desktop renderer reads it; headless runs ignore it.</summary>
public sealed class RenderScene
{
    private readonly List<MeshRenderer> _meshes = [];
    private readonly List<SkinnedRenderer> _skinnedMeshes = [];
    private readonly List<InstanceSet> _instanceSets = [];
    private readonly List<Effect> _effects = [];
    private readonly List<Material> _postEffects = [];

    public Daylight Daylight { get; set; } = new();

    public RenderQuality Quality { get; } = new();

    /// <summary>
    /// The frame that the window doesn't draw, as the world isn't fit to be seen: the last picture stays. It holds for one frame only, so that no
    /// error can leave the picture frozen.
    /// </summary>
    public long UndrawnFrame { get; set; } = -1;

    /// <summary>False with software rendering and in headless runs.</summary>
    public bool HasGpu { get; set; }

    /// <summary>The GPU's own memory in megabytes, 0 if it doesn't tell.</summary>
    public int GpuMemory { get; set; }

    public ReadOnlySpan<MeshRenderer> Meshes => CollectionsMarshal.AsSpan(_meshes);

    public ReadOnlySpan<SkinnedRenderer> SkinnedMeshes => CollectionsMarshal.AsSpan(_skinnedMeshes);

    public ReadOnlySpan<InstanceSet> InstanceSets => CollectionsMarshal.AsSpan(_instanceSets);

    /// <summary>Lines, trails, particles, sprites and ground shadows.</summary>
    public ReadOnlySpan<Effect> Effects => CollectionsMarshal.AsSpan(_effects);

    /// <summary>Full-screen post-processing materials, applied in order.</summary>
    public IReadOnlyList<Material> PostEffects => _postEffects;

    public void AddPostEffect(Material material)
    {
        if (!_postEffects.Contains(material))
        {
            _postEffects.Add(material);
        }
    }

    public void RemovePostEffect(Material material) => _postEffects.Remove(material);

    internal void Add(Renderer renderer)
    {
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Add(mesh);
                break;
            case SkinnedRenderer body:
                _skinnedMeshes.Add(body);
                break;
        }
    }

    internal void Remove(Renderer renderer)
    {
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Remove(mesh);
                break;
            case SkinnedRenderer body:
                _skinnedMeshes.Remove(body);
                break;
        }
    }

    internal void Add(InstanceSet set) => _instanceSets.Add(set);

    internal void Remove(InstanceSet set) => _instanceSets.Remove(set);

    internal void Add(Effect effect) => _effects.Add(effect);

    internal void Remove(Effect effect) => _effects.Remove(effect);
}
