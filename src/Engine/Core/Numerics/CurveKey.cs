namespace Skyline.Engine.Core.Numerics;

/// <summary>One point of a curve with the slopes by which the curve reaches and leaves it.</summary>
public readonly record struct CurveKey(float Time, float Value, float InTangent = 0f, float OutTangent = 0f);
