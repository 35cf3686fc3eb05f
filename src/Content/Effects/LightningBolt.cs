using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Effects;

/// <summary>A jagged, flickering line from its object to the point one unit ahead of it; scale the object to stretch it.</summary>
internal sealed class LightningBolt(Line line, float jitter) : Component
{
    private const double FlickerInterval = 0.045;

    private readonly Vector3[] _offsets = new Vector3[14];
    private readonly Vector3[] _points = new Vector3[14];
    private readonly Random _random = new(line.Width.GetHashCode());
    private double _nextFlicker;

    /// <summary>Adds a coloured bolt with a white core.</summary>
    public static SceneObject AddTo(SceneObject owner, Color color, float width, float jitter)
    {
        owner.Add(new LightningBolt(owner.Add(new Line { Width = width, Colors = new Gradient((0f, color)), Glow = 0.2f }), jitter));
        owner.Add(new LightningBolt(owner.Add(new Line { Width = width * 0.45f, Glow = 0.7f }), jitter * 0.6f));
        return owner;
    }

    protected override void OnLateFrame()
    {
        if (Runtime.Clock.UnslowedTime >= _nextFlicker)
        {
            _nextFlicker = Runtime.Clock.UnslowedTime + FlickerInterval;
            for (var i = 1; i < _offsets.Length - 1; i++)
            {
                _offsets[i] = new Vector3(_random.NextSingle() - 0.5f, _random.NextSingle() - 0.5f, 0f) * (2f * jitter);
            }
        }

        for (var i = 0; i < _points.Length; i++)
        {
            _points[i] = Object.ToWorld(_offsets[i] + Maths.Forward * (i / (_points.Length - 1f)));
        }

        line.Set(_points);
    }
}
