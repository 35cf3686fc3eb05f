using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation;

/// <summary>Warns of an enemy's attack: its icons grow and change colour as the hit nears.</summary>
public sealed class DangerIndicator : Component
{
    /// <summary>The smallest change of the threat that is shown.</summary>
    private const float Tolerance = 0.001f;

    private float _currentThreat;

    public IReadOnlyList<DangerSprite> Icons { get; init; } = [];

    /// <summary>From 0 to 1.</summary>
    public void SetThreat(float amount)
    {
        amount = Math.Clamp(amount, 0f, 1f);
        if (MathF.Abs(amount - _currentThreat) < Tolerance)
        {
            return;
        }

        _currentThreat = amount;
        foreach (var icon in Icons)
        {
            icon.SetThreat(amount);
        }
    }

    public void SetActiveIcons(bool visible)
    {
        foreach (var icon in Icons)
        {
            icon.Sprite.IsVisible = visible;
        }
    }

    /// <summary>One icon and how it shows a threat.</summary>
    public sealed class DangerSprite
    {
        public required WorldSprite Sprite { get; init; }

        public required Gradient Gradient { get; init; }

        /// <summary>How far the icon has grown at each threat.</summary>
        public Curve ScaleProgress { get; init; } = Curve.Linear((0f, 0f), (1f, 1f));

        public Vector3 BaseScale { get; init; } = Vector3.One;

        public Vector3 TargetScale { get; init; } = Vector3.One;

        internal void SetThreat(float threat)
        {
            Sprite.Tint = Gradient.Evaluate(threat);
            Sprite.Object.LocalScale = Vector3.Lerp(BaseScale, TargetScale, Math.Clamp(ScaleProgress.Evaluate(threat), 0f, 1f));
        }
    }
}
