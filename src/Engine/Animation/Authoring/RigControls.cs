using System.Numerics;

namespace Skyline.Engine.Animation.Authoring;

/// <summary>All rig controls at one point in time.</summary>
internal struct RigControls
{
    public static readonly RigControls Standing = new()
    {
        LeftArm = new Arm(0.12f, -0.95f, 0.05f),
        RightArm = new Arm(0.12f, -0.95f, 0.05f),
        LeftLeg = Leg.Planted(0f, 0f),
        RightLeg = Leg.Planted(0f, 0f),
    };

    public Vector3 Hips;
    public Vector3 BodyRotation;
    public Vector3 Pelvis;
    public Vector3 Waist;
    public Vector3 Look;
    public Arm LeftArm;
    public Arm RightArm;
    public Leg LeftLeg;
    public Leg RightLeg;
    public Vector3 Travel;
    public float Heading;
}
