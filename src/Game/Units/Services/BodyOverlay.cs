using Skyline.Engine.Drawing;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;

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
        foreach (var renderer in unit.Animator.SelectedSkins)
        {
            var layer = new SceneObject("Overlay");
            layer.Add(new SkinnedRenderer
            {
                Levels = renderer.Levels, Material = _material, Animator = renderer.Animator, Reach = renderer.Reach, CastsShadow = false,
            });
            _layers.Add(Runtime.Current.Scenes.Place(layer, renderer.Object));
        }
    }

    public void TakeOff()
    {
        _layers.ForEach(static layer => layer.Destroy());
        _layers.Clear();
    }
}
