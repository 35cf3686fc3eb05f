using Skyline.Engine.Scenes;

namespace Skyline.Engine.Drawing;

/// <summary>A component that shows something at its object's place.</summary>
public abstract class Renderer : Component
{
    private MaterialValues? _values;

    public Material Material { get; set; } = null!;

    /// <summary>Hides the thing without switching the component off.</summary>
    public bool IsVisible { get; set; } = true;

    public bool CastsShadow { get; set; } = true;

    /// <summary>How thick the dark outline is, in metres; 0 for none. It shows near the camera only.</summary>
    public float Outline { get; set; }

    /// <summary>Materials that the thing is drawn in once more, over its own, such as an aura.</summary>
    public List<Material> Overlays { get; } = [];

    /// <summary>What makes the thing stand out at the moment, if anything.</summary>
    public Highlight? Highlight { get; internal set; }

    /// <summary>This very object's values, which go before those of its material.</summary>
    public MaterialValues Values => _values ??= new MaterialValues();

    public bool HasValues => _values is { IsEmpty: false };

    protected override void OnEnabled() => Runtime.Drawing.Add(this);

    protected override void OnDisabled() => Runtime.Drawing.Remove(this);
}
