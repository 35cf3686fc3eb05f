using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Characters;

/// <summary>How a character looks and moves. Each started game makes its own instances, from the rosters.</summary>
public abstract class CharacterDefinition
{
    /// <summary>The first is the default.</summary>
    public abstract IReadOnlyList<Appearance> Appearances { get; }

    public abstract ModelDetail Detail { get; }

    /// <summary>The set that all appearances share; one of its own extends the common one.</summary>
    public virtual AnimationSet CreateAnimations(CommonAnimations common) => common.Set;

    public virtual IEnumerable<SpriteAsset> CreateIcons() => [];

    /// <summary>Its projectiles, and the effects that its clips and skills show at a position.</summary>
    public virtual IEnumerable<PoolableElementContainer> CreatePools() => [];

    /// <summary>The effects that its hits and effect presets name.</summary>
    public virtual IEnumerable<EffectsDictionaryStorage.EffectContainer> CreateEffects() => [];

    /// <summary>Adds what only this character has, such as jets or wings, to a newly built avatar.</summary>
    public virtual void AddComponents(SceneObject avatar)
    {
    }
}
