using System.Numerics;
using Skyline.Engine.Numerics;
using Skyline.Skills.Framework.Search;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Content.Heroes;

/// <summary>Whom heroes go for.</summary>
public static class TargetSearches
{
    /// <summary>Where the stick points counts more than who is near; without the stick, where the player looks.</summary>
    private static readonly TargetsSearchConfig ByIntent = new()
    {
        DistanceFactor = 0.4f,
        AngleFactor = Curve.Linear((0f, 0f), (0.25f, 0.6f), (1f, 4f)),
        ForwardType = ForwardVectorType.InputThenCameraForward,
    };

    /// <summary>Blows at the height of the chest would pass over the others.</summary>
    private static readonly IUnitCondition IsOnFeet = UnitRules.LacksAll(
    [
        .. UnitAttributesUtility.DeadAttributes,
        UnitAttributesUtility.Laying, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown,
    ]);

    /// <summary>Anybody on his feet within reach, or nobody at all.</summary>
    public static SearchUnitConfig Around(float reach) => Within(reach, sideAngle: 180f);

    public static SearchUnitConfig Within(float reach, float sideAngle) => new()
    {
        TargetsCount = (0, int.MaxValue),
        UnitConditions = UnitRules.IsAlive,
        TargetConditions = IsOnFeet,
        ScanMethod = VolumeScanMethod.Angle,
        AngleScanVolumeConfig = new AngleScanVolumeConfig
        {
            AvailableDistance = new Vector2(0f, reach), HorizontalViewAngle = sideAngle, VerticalViewAngle = 180f,
        },
        CustomSearchConfig = ByIntent,
    };
}
