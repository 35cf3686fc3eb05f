using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Webs;

/// <summary>Draws a strand between two points: a straight thread, moved by a wave.</summary>
public abstract class AbstractMathWeb : Component
{
    private const float SecondsToStopHumming = 0.16f;
    private const float HumsASecond = 13f;
    private const float FullWidthDistance = 4f;

    /// <summary>The height of the hum for each metre of the strand, and at most.</summary>
    private const float HumHeight = 0.012f;
    private const float HighestHum = 0.22f;

    private readonly StrandWave _wave = new();
    private Vector3[] _points = new Vector3[64];
    private WebState _state;

    public required Line Line { get; init; }

    /// <summary>Marks the place where the strand sticks.</summary>
    public IWebConeEffect? WebCone { get; init; }

    /// <summary>Metres across for a thickness of 1.</summary>
    public float LineWidth { get; init; } = 0.05f;

    /// <summary>Metres of strand per repeat of the line's texture.</summary>
    public float TextureLength { get; init; } = 0.4f;

    /// <summary>How thin the strand gets when it is pulled tight.</summary>
    public float ScaleWidth { get; init; } = 0.8f;

    public float ScaleWidthDuration { get; init; } = 0.3f;

    protected abstract IMathWebData? Data { get; }

    protected WebState State
    {
        get => _state;
        set
        {
            if (_state != value)
            {
                _wave.Roll(Data);
                _state = value;
            }
        }
    }

    /// <summary>The end of what is drawn.</summary>
    protected Vector3? LastPoint => Line.Points.Count > 0 ? Line.Points[^1] : null;

    /// <summary>Draws the strand for a moment of its state.</summary>
    /// <param name="data">How it looks.</param>
    /// <param name="progress">The share of the state that is over; while it goes, the share that is left.</param>
    /// <param name="duration">How long the state lasts.</param>
    protected void UpdateState(IMathWebData data, float progress, float duration, Vector3 from, Vector3 to)
    {
        var width = progress;
        var alpha = progress;
        switch (_state)
        {
            case WebState.Spawn:
                _wave.FadeFactor = data.SpawnFadeFactor.Evaluate(progress);
                width = 0f;
                if (WebCone is not null && (1f - progress) * duration <= WebCone.AnimationDuration)
                {
                    WebCone.SpawnAnimation();
                }

                break;
            case WebState.Spawned:
                _wave.FadeFactor = data.SpawnFadeFactor.Evaluate(1f);
                alpha = 1f;
                break;
            case WebState.Destroy:
                _wave.FadeFactor = data.SpawnFadeFactor.Evaluate(1f - progress);
                break;
        }

        Object.Position = from;
        Line.Opacity = Math.Clamp(alpha, 0f, 1f);
        Line.Width = LineWidth * data.Thickness * Maths.Lerp(1f, ScaleWidth, width) * ThinNearEye(from, to);
        DrawLine(data, from, to, _state == WebState.Spawned ? Hum(progress * duration, Vector3.Distance(from, to)) : 0f);
        WebCone?.SetPosition(to, to - from);
    }

    /// <summary>The camera passes close to a released strand, which at full width would fill the screen.</summary>
    private float ThinNearEye(Vector3 from, Vector3 to)
    {
        var (eye, offset) = (Runtime.Cameras.Output.Position - from, to - from);
        var nearest = offset.IsZero() ? offset : offset * Math.Clamp(Vector3.Dot(eye, offset) / offset.LengthSquared(), 0f, 1f);
        return MathF.Min(Vector3.Distance(eye, nearest) / FullWidthDistance, 1f);
    }

    /// <summary>A thread that has just been pulled tight sounds like a string.</summary>
    private static float Hum(float seconds, float length) =>
        MathF.Min(length * HumHeight, HighestHum) * MathF.Exp(-seconds / SecondsToStopHumming)
        * MathF.Sin(seconds * HumsASecond * MathF.Tau);

    private void DrawLine(IMathWebData data, Vector3 from, Vector3 to, float hum)
    {
        var length = Vector3.Distance(from, to);
        var direction = (to - from).Normalized();
        var count = Math.Max((int)(data.PointsDensity * length * 0.5f), 2);
        if (_points.Length < count)
        {
            Array.Resize(ref _points, count * 2);
        }

        for (var i = 0; i < count; i++)
        {
            var share = i / (count - 1f);
            var wave = _wave.At(share, length * (1f - share), direction, data);
            _points[i] = Vector3.Lerp(from, to, share) + wave + Maths.Up * (hum * MathF.Sin(share * MathF.PI));
        }

        Line.Set(_points.AsSpan(0, count));
        Line.TextureTiling = length / TextureLength;
    }
}
