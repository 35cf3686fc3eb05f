using Skyline.Engine.Core;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Offers;

/// <summary>Sweeps a shine over the image on its object while the game runs, starting anew whenever it is shown.</summary>
public sealed class ImageShine : Component
{
    private readonly Material _material = new("Shine");
    private float _time;

    protected override void OnEnabled()
    {
        Object.Require<Image>().Material = _material;
        _time = 0f;
    }

    protected override void OnFrame() => _material.Values.Set("_ShineTime", _time += Runtime.Clock.FrameTime);
}
