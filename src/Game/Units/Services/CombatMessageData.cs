namespace Skyline.Units.Services;

/// <summary>A text that floats over a unit.</summary>
public sealed record CombatMessageData(IUnit Handler, MessageViewCondition Condition, int Value, IUnit? Sender)
{
    public override string ToString() => $"{Handler.Team} handle {Condition.CombatMessageType} with value {Value}";
}
