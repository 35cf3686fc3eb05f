namespace Skyline.Presentation.Animation;

/// <summary>Names one variant of an animator's trigger.</summary>
public sealed record AnimatorTriggerInfo
{
    public AnimatorTriggerInfo()
    {
    }

    public AnimatorTriggerInfo(string parameterName, int parameterValue = 0)
    {
        ParameterName = parameterName;
        ParameterValue = parameterValue;
    }

    public string ParameterName { get; init; } = "";

    public int ParameterValue { get; init; }

    public override string ToString() => $"Animation(Key:{ParameterName} Value:{ParameterValue})";
}
