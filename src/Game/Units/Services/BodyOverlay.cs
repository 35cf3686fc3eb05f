using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework.Passive.Defence;

namespace Skyline.Units.Services;

/// <summary>Renders a unit's body a second time with another material while enabled.</summary>
internal sealed class BodyOverlay(Material material)
{
    private readonly Material _material = material.Copy();
    private readonly List<SceneObject> _layers = [];

    public bool IsOn => _layers.Count > 0;

    public void Set(string name, float value) => _material.Values.Set(name, value);

    public void PutOn(IUnit unit)
    {
        foreach (var renderer in unit.Animator.SelectedSkins.Where(static skin => skin.Object.Get<SkipMeshForCameraEffect>() is null))
        {
            var layer = new SceneObject("Overlay");
            layer.Add(new SkinnedRenderer
            {
                Lods = renderer.Lods, Material = _material, Animator = renderer.Animator, BoundingRadius = renderer.BoundingRadius,
                CastsShadow = false,
            });
            _layers.Add(Runtime.Current.Scenes.Add(layer, renderer.Object));
        }
    }

    public void TakeOff()
    {
        _layers.ForEach(static layer => layer.Destroy());
        _layers.Clear();
    }
}
