using Skyline.Ai;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Characters.Models;

/// <summary>Tells by a danger sign's shape and colour whether the hero has to dodge or somebody whom he guards is in danger.</summary>
internal sealed class SignAim(WorldSprite sprite, Texture atHero, Texture atAlly) : Component
{
    private EnemyController? _enemy;

    /// <summary>By how near the blow is.</summary>
    private Color _given;
    private Color _shown;

    protected override void OnAfterCameras()
    {
        _enemy ??= Object.GetInParents<EnemyController>();
        var isAtAlly = _enemy?.Data?.Target is { Team: UnitType.Neutral };
        _given = sprite.Tint == _shown ? _given : sprite.Tint;
        sprite.Tint = _shown = isAtAlly ? Palette.Rose.WithAlpha(_given.A) : _given;
        sprite.Texture = isAtAlly ? atAlly : atHero;
    }
}
