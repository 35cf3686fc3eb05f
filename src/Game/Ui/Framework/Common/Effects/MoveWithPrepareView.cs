using Skyline.Engine.Animation.Tweens;
using Skyline.Utilities.Tweens;

namespace Skyline.Ui.Framework.Common.Effects;

/// <summary>A <see cref="MoveView"/> whose first move begins part of the way in.</summary>
public sealed class MoveWithPrepareView : MoveView
{
    protected override TweenSequence StartSequence()
    {
        var prepare = TweenPresets.StartPrepareMove(Rect, Config);
        prepare.Completed += () => Sequence = base.StartSequence();
        return prepare;
    }
}
