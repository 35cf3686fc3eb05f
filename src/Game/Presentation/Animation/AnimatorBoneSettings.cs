using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>Shows and hides what hangs on a bone.</summary>
public sealed record AnimatorBoneSettings(string BoneName, string EnableEvent, string DisableEvent) : IAnimatorChildsSettings
{
    public string EnableKey => EnableEvent;

    public string DisableKey => DisableEvent;

    public void Enable(IUnit? unit) => Switch(unit, true);

    public void Disable(IUnit? unit) => Switch(unit, false);

    private void Switch(IUnit? unit, bool isActive)
    {
        if (unit?.Animator?.GetBone(BoneName) is { } bone)
        {
            bone.IsActive = isActive;
        }
    }
}
