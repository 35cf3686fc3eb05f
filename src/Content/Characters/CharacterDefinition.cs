using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Clips;
using Skyline.Engine.Animation;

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
}
