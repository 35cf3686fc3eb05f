/*
 * Holds what a renderer walks to draw a frame: meshes, skinned bodies, instance sets, effects and
 * screen passes, beside the daylight and quality settings. The Add and Remove overloads maintain
 * the lists, and the read-only properties hand them out without copying. Only AddScreenPass checks
 * for duplicates, so each Add of the other kinds needs one matching Remove.
 */
using System.Runtime.InteropServices;
using Skyline.Engine.Drawing.Effects;

namespace Skyline.Engine.Drawing;

/// <summary>Everything that is currently rendered. The desktop renderer reads it; headless runs ignore it.</summary>
public sealed class DrawLists
{
    private readonly List<MeshRenderer> _meshes = [];
    private readonly List<SkinnedRenderer> _bodies = [];
    private readonly List<InstanceSet> _instanceSets = [];
    private readonly List<Effect> _effects = [];
    private readonly List<Material> _screenPasses = [];

    public Daylight Daylight { get; set; } = new();

    public DrawQuality Quality { get; } = new();

    /// <summary>False with software rendering and in headless runs.</summary>
    public bool HasGraphicsCard { get; set; }

    /// <summary>
    /// A view of the list's own storage: adding or removing a mesh while the span is in use can
    /// leave it stale, so read the property anew after a change.
    /// </summary>
    public ReadOnlySpan<MeshRenderer> Meshes => CollectionsMarshal.AsSpan(_meshes);

    public ReadOnlySpan<SkinnedRenderer> Bodies => CollectionsMarshal.AsSpan(_bodies);

    public ReadOnlySpan<InstanceSet> InstanceSets => CollectionsMarshal.AsSpan(_instanceSets);

    /// <summary>Lines, trails, particles, sprites and ground shadows.</summary>
    public ReadOnlySpan<Effect> Effects => CollectionsMarshal.AsSpan(_effects);

    /// <summary>Full-screen post-processing materials, applied in order.</summary>
    public IReadOnlyList<Material> ScreenPasses => _screenPasses;

    public void AddScreenPass(Material material)
    {
        // A pass that is added twice is applied once and keeps its first place in the order.
        if (!_screenPasses.Contains(material))
        {
            _screenPasses.Add(material);
        }
    }

    public void RemoveScreenPass(Material material) => _screenPasses.Remove(material);

    internal void Add(Renderer renderer)
    {
        // A renderer of any other type goes into no list and raises no error.
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Add(mesh);
                break;
            case SkinnedRenderer body:
                _bodies.Add(body);
                break;
        }
    }

    /// <summary>
    /// Takes out the first match and keeps the order of the rest; a renderer that isn't listed is
    /// ignored.
    /// </summary>
    internal void Remove(Renderer renderer)
    {
        switch (renderer)
        {
            case MeshRenderer mesh:
                _meshes.Remove(mesh);
                break;
            case SkinnedRenderer body:
                _bodies.Remove(body);
                break;
        }
    }

    internal void Add(InstanceSet set) => _instanceSets.Add(set);

    internal void Remove(InstanceSet set) => _instanceSets.Remove(set);

    internal void Add(Effect effect) => _effects.Add(effect);

    internal void Remove(Effect effect) => _effects.Remove(effect);
}
