/// <summary>What flies to a slot of the header, and on which way.</summary>
enum FlightKind
{
    /// <summary>A picture of the thing, in an arc.</summary>
    Picture,

    /// <summary>A picture that dives first.</summary>
    Dive,

    /// <summary>The thing itself, in an arc.</summary>
    Itself,

    /// <summary>A picture of a jewel, in an arc from its cell and without any wait.</summary>
    Jewel,

    /// <summary>The thing itself on a straight line, with a clip at the end.</summary>
    Straight,

    /// <summary>Nothing flies.</summary>
    None,
}
