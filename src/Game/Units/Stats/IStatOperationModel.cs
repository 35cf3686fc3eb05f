namespace Skyline.Units.Stats;

/// <summary>A change of one named number.</summary>
public interface IStatOperationModel
{
    string StatName { get; }

    float DoOperation(float innerValue);
}
