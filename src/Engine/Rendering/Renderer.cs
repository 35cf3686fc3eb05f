using Skyline.Engine.Scenes;

namespace Skyline.Engine.Rendering;

/// <summary>A component that renders a mesh with its object's transform.</summary>
public abstract class Renderer : Component
{
    private MaterialValues? _values;

    public Material Material { get; set; } = null!;

    /// <summary>Hides the mesh without disabling the component.</summary>
    public bool IsVisible { get; set; } = true;

    public bool CastsShadow { get; set; } = true;

    /// <summary>Width of the dark outline in metres; 0 for no outline. Only drawn near the camera.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>Materials for extra passes over the main one, such as an aura.</summary>
    public List<Material> Overlays { get; } = [];

    /// <summary>The active highlight, or null.</summary>
    public Highlight? Highlight { get; internal set; }

    /// <summary>Per-renderer overrides of the material's values.</summary>
    public MaterialValues Values => _values ??= new MaterialValues();

    public bool HasValues => _values is { IsEmpty: false };

    protected override void OnEnabled() => Runtime.Rendering.Add(this);

    protected override void OnDisabled() => Runtime.Rendering.Remove(this);
}
