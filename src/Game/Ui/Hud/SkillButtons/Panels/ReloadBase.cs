using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Hud.SkillButtons.Panels;

/// <summary>The visual half of a skill button; each subclass shows one kind of readiness.</summary>
public abstract class ReloadBase : Component
{
    public AvaliableButtonContoller Icon { get; init; } = new();

    /// <summary>A cooldown or recharge is running.</summary>
    public virtual bool IsActive { get; set; }

    public virtual void SetStartData(float currentCharges, float maxCharges)
    {
    }

    public virtual void SetCooldown(float progress, float duration)
    {
    }

    public virtual void SetCharges(float progress, float maxCharges)
    {
    }

    public virtual void SetAnimationActive(bool isActive)
    {
    }

    public virtual void SetFillProgress(float progress)
    {
    }

    public void SetWrapperActive(bool isActive) => Object.IsActive = isActive;

    public void SetSprite(Sprite? sprite) => Icon.Backrgound?.Sprite = sprite;

    public void SetSpriteActive(bool isActive) => Icon.IsActive = isActive;
}
