namespace Skyline.Presentation.Animation.Wings;

/// <summary>The rotations of all wing bones, in the same order in every pose.</summary>
public sealed record WingsPose(string PoseName, params ITransformRotationState[] BoneRotations)
{
    public void Lerp(WingsPose from, WingsPose to, float t)
    {
        for (var i = 0; i < BoneRotations.Length; i++)
        {
            BoneRotations[i].Lerp(from.BoneRotations[i], to.BoneRotations[i], t);
        }
    }

    /// <summary>Stores the bones' present rotations.</summary>
    public void FillRotations() => Array.ForEach(BoneRotations, static bone => bone.Save());
}
