namespace Skyline.Configuration.Remote;

/// <summary>How a load of remote values ended.</summary>
public readonly record struct DataLoadResult(bool IsSuccess, string FailureReason, TimeSpan Duration);
