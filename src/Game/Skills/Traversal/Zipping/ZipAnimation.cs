using Skyline.Engine.Animation;
using Skyline.Presentation.Animation;

namespace Skyline.Skills.Traversal.Zipping;

/// <summary>The pose of a hero during a zip.</summary>
internal static class ZipAnimation
{
    /// <summary>0 at the start of the flight, 1 at its end.</summary>
    public static readonly int ZipStateParameter = Animator.HashName("WebZipState");

    public static void Fly(IUnitAnimator animator, WebZipConfig zip)
    {
        if (zip.FlyAniamtion is { } animation)
        {
            animator.SetTrigger(animation);
        }
        else
        {
            ShowFlyStyle(animator, zip);
        }
    }

    public static void ShowFlyStyle(IUnitAnimator animator, WebZipConfig zip)
    {
        animator.SetAnimatorInt(Animator.HashName(zip.FlyStyle + "Id"), zip.FlyStyleId);
        animator.ToggleTrigger(zip.FlyStyle);
    }
}
