namespace Skyline.Engine.Core.Numerics;

/// <summary>A colour that changes along 0..1; outside its keys it holds the end colours.</summary>
public sealed class Gradient
{
    private readonly (float Time, Color Color)[] _keys;

    public Gradient(params ReadOnlySpan<(float Time, Color Color)> keys)
    {
        // Keys of the same time keep their order: they make a jump.
        _keys = [.. keys.ToArray().OrderBy(static key => key.Time)];
    }

    public ReadOnlySpan<(float Time, Color Color)> Keys => _keys;

    public Color Evaluate(float time)
    {
        if (_keys.Length == 0)
        {
            return Color.White;
        }

        for (var i = 0; i < _keys.Length; i++)
        {
            if (time > _keys[i].Time)
            {
                continue;
            }

            return i == 0
                ? _keys[0].Color
                : Color.Lerp(_keys[i - 1].Color, _keys[i].Color, Maths.InverseLerp(_keys[i - 1].Time, _keys[i].Time, time));
        }

        return _keys[^1].Color;
    }
}
