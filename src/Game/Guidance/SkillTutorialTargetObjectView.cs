using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Guidance;

/// <summary>Lets tutorials and missions find its object by a tag, also while the object is inactive.</summary>
public sealed class SkillTutorialTargetObjectView(string tag) : Component
{
    private ITutorialTargetObjectRegistry? _registry;

    /// <summary>A window that is shown outside the game has no registry.</summary>
    [Inject]
    public void Construct(ITutorialTargetObjectRegistry? registry = null) => (_registry = registry)?.RegisterTargetObject(tag, Object);

    protected override void OnDestroyed() => _registry?.UnregisterTargetObject(tag, Object);
}
