namespace Skyline.Storage;

/// <summary>Yields the date and time that an authored asset asks for.</summary>
public delegate DateTime DateAndTime();
