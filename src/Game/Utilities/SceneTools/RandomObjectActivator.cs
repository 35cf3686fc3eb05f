using Skyline.Engine.Scenes;
using Skyline.Utilities.Randomness;

namespace Skyline.Utilities.SceneTools;

/// <summary>Keeps one of several variants of a scene object, chosen at random.</summary>
public sealed class RandomObjectActivator : Component
{
    public IReadOnlyList<SceneObject?> ObjectVariants { get; init; } = [];

    protected override void OnCreated()
    {
        var chosen = ObjectVariants.Count == 0 ? 0 : RandomServiceProvider.GetGlobal().Range(0, ObjectVariants.Count);
        foreach (var (index, variant) in ObjectVariants.Index())
        {
            variant?.IsActive = index == chosen;
        }
    }
}
