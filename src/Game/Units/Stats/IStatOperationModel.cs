namespace Skyline.Units.Stats;

/// <summary>An operation on one named stat.</summary>
public interface IStatOperationModel
{
    string StatName { get; }

    float DoOperation(float innerValue);
}
