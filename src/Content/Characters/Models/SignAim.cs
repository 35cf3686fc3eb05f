using Skyline.Ai;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Content.Characters.Models;

/// <summary>Tells by a danger sign's shape and colour whether the hero has to dodge or somebody whom he guards is in danger.</summary>
internal sealed class SignAim(WorldSprite sprite, Texture atHero, Texture atAlly) : Component
{
    private EnemyController? _enemy;

    protected override void OnAfterCameras()
    {
        _enemy ??= Object.GetInParents<EnemyController>();
        var isAtAlly = _enemy?.Data?.Target is { Team: UnitType.Neutral };
        sprite.Texture = isAtAlly ? atAlly : atHero;
        if (isAtAlly)
        {
            sprite.Tint = Palette.Rose.WithAlpha(sprite.Tint.A);
        }
    }
}
