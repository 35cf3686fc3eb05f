using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Keeps a prop between the hands of whoever holds it, as arms and chests of heroes differ.</summary>
internal sealed class BetweenHands : Component
{
    protected override void OnLateFrame()
    {
        if (Object.GetInParents<Animator>() is { } holder)
        {
            Object.Position = Vector3.Lerp(
                holder.GetBone(HumanBone.LeftFingers).Position, holder.GetBone(HumanBone.RightFingers).Position, 0.5f);
        }
    }
}
