using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Presentation.Webs.Timeline;

/// <summary>A strand that a timeline drives; it keeps no time of its own.</summary>
public sealed class TimelineMathWebController : AbstractMathWeb
{
    private IMathWebData? _data;
    private Vector3 _finish;
    private float _progress;

    public Vector3 Start { get; set; }

    /// <summary>The end of what is drawn, which flies out while the strand spawns.</summary>
    public Vector3 Finish
    {
        get
        {
            var end = WebCone is null ? _finish : _finish - (_finish - Start).Normalized() * WebCone.Height;
            return Vector3.Lerp(Start, end, State == WebState.Spawn ? Math.Clamp(_progress, 0f, 1f) : 1f);
        }

        set => _finish = value;
    }

    protected override IMathWebData? Data => _data;

    public void Init(IMathWebData? data, WebState state)
    {
        _data = data;
        State = state;
    }

    public void UpdateProgress(float stateDuration, float progress, Vector3 from, Vector3 to)
    {
        _progress = progress;
        if (_data is null || State == WebState.None)
        {
            Line.Opacity = 0f;
            return;
        }

        Start = from;
        Finish = to;
        UpdateState(_data, progress, stateDuration, from, Finish);
    }
}
