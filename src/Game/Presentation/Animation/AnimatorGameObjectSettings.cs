using Skyline.Engine.Scenes;
using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>Shows and hides objects of the model.</summary>
public sealed record AnimatorGameObjectSettings(string EnableEvent, string DisableEvent, params IReadOnlyList<SceneObject> Objects)
    : IAnimatorChildsSettings
{
    public string EnableKey => EnableEvent;

    public string DisableKey => DisableEvent;

    public void Enable(IUnit? unit) => Switch(true);

    public void Disable(IUnit? unit) => Switch(false);

    private void Switch(bool isActive)
    {
        foreach (var thing in Objects)
        {
            thing.IsActive = isActive;
        }
    }
}
